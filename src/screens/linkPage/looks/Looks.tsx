import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useForm, useSend } from '@/core/hooks';
import type { LinkvaleLink } from '@/core/records';
import { colors, inputStyles } from '@/core/theme';
import { readStyle, writeStyle, type PageStyle } from '@/domain/pageStyle';
import { Pressable, ScreenScroll } from '@/widgets';
import { Choices, NotSaved } from '@/widgets/form';

import { styles as common } from '../styles';
import { track } from '../track';
import type { Page } from '../usePage';

import { ColourPicker } from './ColourPicker';

type Colour = Exclude<keyof PageStyle, 'background_type'>;

/** How the reports call each of them. */
const reported: Record<keyof PageStyle, string> = {
  background_type: 'background_type',
  background_hex: 'main_bg_type_style',
  button_background_hex: 'button_bg_colour_style',
  button_font_hex: 'font_colour_style',
};

const backgrounds = [
  { value: 'flat', label: 'Flat' },
  { value: 'gradient-up', label: 'Gradient Up' },
  { value: 'gradient-down', label: 'Gradient Down' },
];

/** The colours of the public page. What was chosen and not saved goes along with the next save. */
export function Looks({ page }: { page: Page }) {
  const { account, slug } = page;
  const form = useForm(() => readStyle(account?.custom_style), 'link page style');
  const [picked, setPicked] = useState<Colour>();
  const [send, busy] = useSend('link page style');
  /** What the last save was about. */
  const [lastSaved, setLastSaved] = useState<keyof PageStyle>();

  function save(changed: keyof PageStyle, chosen: Partial<PageStyle>) {
    setLastSaved(changed);
    void send(async (once) => {
      if (!account) return;
      const whole = (now: LinkvaleLink) => ({
        custom_style: writeStyle({ ...readStyle(now.custom_style), ...chosen }),
      });
      const changes = whole(account);
      track.style(slug, changes.custom_style, reported[changed]);
      const failure = 'Some error has occured. Please try again!';
      const isSaved = await page.update(once, account.id, changes, { whole, failure });
      if (!isSaved) return form.markInDoubt(chosen);
      form.markSaved(chosen);
      // Another colour may be open by now.
      setPicked((now) => (now === changed ? undefined : now));
    });
  }

  function chooseBackground(background_type: string) {
    form.set({ background_type });
    save('background_type', { ...form.changes(), background_type });
  }

  const swatch = (label: string, name: Colour, of: string) => (
    <>
      <Text style={inputStyles.txtLabel}>{label}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label.replace(':', '')} of the ${of}`}
        onPress={() => setPicked(name)}
        style={[styles.swatch, { backgroundColor: form.answers[name] }]}
      />
    </>
  );

  return (
    <ScreenScroll contentContainerStyle={common.content}>
      <NotSaved form={form} />
      <Text accessibilityRole="header" style={[common.title, styles.first]}>
        Theme style
      </Text>
      <View style={[common.card, styles.card]}>
        {swatch('Background Color:', 'background_hex', 'page')}
        <Choices
          label="Background style:"
          look="marks"
          stacked
          options={backgrounds}
          value={form.answers.background_type}
          onChange={chooseBackground}
          disabled={busy}
        />
      </View>
      <Text accessibilityRole="header" style={common.title}>
        Button style
      </Text>
      <View style={[common.card, styles.card]}>
        {swatch('Background Color:', 'button_background_hex', 'buttons')}
        {swatch('Font Color:', 'button_font_hex', 'buttons')}
      </View>
      <ColourPicker
        colour={picked && form.answers[picked]}
        onPick={(colour) => picked && form.set({ [picked]: colour })}
        onGiveUp={() => picked && form.set({ [picked]: form.saved[picked] })}
        onSave={() => picked && save(picked, form.changes())}
        busy={busy}
        isSaving={lastSaved === picked}
        onClose={() => setPicked(undefined)}
      />
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  first: { marginTop: 5 },
  card: { paddingTop: 0 },
  swatch: { width: 60, height: 60, borderWidth: 1, borderColor: colors.black, borderRadius: 8 },
});
