import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { copyAndTell, linkPage } from '@/core/helpers';
import { colors } from '@/core/theme';
import { shareText } from '@/device/share';
import { CopyIcon, ShareIcon } from '@/icons';
import { BusyButton, Held } from '@/widgets';
import { NotSaved } from '@/widgets/form';

import { styles as common } from '../styles';
import { track } from '../track';
import type { Page } from '../usePage';

import { HandleField } from './HandleField';
import { useHandle } from './useHandle';

async function copy(slug: string) {
  if (await copyAndTell(linkPage(slug), 'Link Copied to Clipboard')) track.share('Copy Link', slug);
}

async function share(slug: string) {
  const sharedWith = await shareText(`Hey, this is my stallwick Link ${linkPage(slug)}`);
  if (typeof sharedWith === 'string') track.share(`Share Link ${sharedWith}`, slug);
}

/** The page's address: to be changed, copied and shared. */
export function HandleCard({ page }: { page: Page }) {
  const { slug } = page;
  const { form, save, busy } = useHandle(page);
  const isChanged = 'handle' in form.changes();
  const [wasPressed, setPressed] = useState(false);
  const isEditing = wasPressed || isChanged;

  function press() {
    if (isChanged) save();
    setPressed(!isEditing);
  }

  return (
    <>
      <Text accessibilityRole="header" style={common.title}>
        Customise your personal link
      </Text>
      <View style={common.card}>
        <NotSaved form={form} />
        <Held when={busy}>
          <HandleField
            {...form.text('handle')}
            editable={isEditing}
            // Otherwise it would close while somebody types their old handle again.
            onFocus={() => setPressed(true)}
            style={!isEditing && styles.dimmed}
          />
        </Held>
        <BusyButton label={isEditing ? 'Save' : 'Edit'} busy={busy} onPress={press} style={common.last} />
      </View>
      <View style={styles.row}>
        <BusyButton
          label="Copy Link"
          variant="btnSecondary"
          icon={<CopyIcon width={18} height={18} />}
          onPress={() => void copy(slug)}
          style={styles.half}
        />
        <BusyButton
          label="Share"
          variant="btnSecondary"
          icon={<ShareIcon width={18} height={18} filledColor={colors.black} />}
          onPress={() => void share(slug)}
          style={styles.half}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  dimmed: { color: colors.bgSecondary },
  row: { flexDirection: 'row', gap: 12, marginTop: 8 },
  half: { flex: 1, width: 'auto', gap: 8, paddingHorizontal: 8 },
});
