import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { inputStyles, layoutStyles } from '@/core/theme';
import { BusyButton, CloseButton } from '@/widgets';
import { TextField } from '@/widgets/form';

import { styles as common } from '../styles';
import { track } from '../track';

import { sites, type Texts } from './useTexts';

const looks = {
  facebook: { label: 'Facebook', example: 'frida.fb' },
  instagram: { label: 'Instagram', example: 'frida.ig' },
  twitter: { label: 'Twitter', example: 'frida_tw' },
  youtube: { label: 'Youtube', example: 'frida.yt' },
  tiktok: { label: 'TikTok', example: '@frida.tt' },
  threads: { label: 'Threads', example: 'frida.th' },
};

const siteOf = (name: string) => `https://${name}.com/`;

/** The seller's profiles elsewhere, to which the page links with icons. */
export function SocialProfiles({ slug, texts }: { slug: string; texts: Texts }) {
  const [isOpen, setOpen] = useState(false);
  const { typed, saved, field } = texts;
  // One that is being cleared stays until that is saved.
  const shown = isOpen ? sites : sites.filter((name) => typed[name] || saved[name]);

  return (
    <View style={common.card}>
      {isOpen && <CloseButton onPress={() => setOpen(false)} style={common.close} />}
      <Text style={layoutStyles.primaryBoldText}>Add icons linking to your social profiles</Text>
      {shown.map((name) => (
        <TextField
          key={name}
          label={looks[name].label}
          prefix={
            <Text maxFontSizeMultiplier={1} style={styles.site}>
              {siteOf(name)}
            </Text>
          }
          placeholder={looks[name].example}
          inputMode="url"
          autoCapitalize="none"
          {...field(name, (handle) => track.profile(slug, siteOf(name) + handle))}
        />
      ))}
      {!isOpen && sites.some((name) => !saved[name]) && (
        <BusyButton
          label="Add Accounts"
          variant="btnSecondary"
          onPress={() => setOpen(true)}
          style={[common.last, styles.add]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  site: { ...inputStyles.inputIcon, ...layoutStyles.regularTxtExtraSmall, marginRight: 2 },
  add: { marginTop: 20 },
});
