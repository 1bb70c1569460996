import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { buttonStyles, colors } from '@/core/theme';
import { BusyButton } from '@/widgets';

import { OfferConfirmationModal } from '../OfferConfirmationModal';

import { isDraft } from './rules/terms';
import type { Written } from './rules/written';
import { useSaveOffer, type Saving } from './useSaveOffer';

interface Props extends Saving {
  onCancel: () => void;
}

/** At the foot of the form. */
export function SaveButtons({ onCancel, ...saving }: Props) {
  const { ready, save, sending } = useSaveOffer(saving);
  const [toSubmit, setToSubmit] = useState<Written>();
  const { bottom } = useSafeAreaInsets();
  const { edited } = saving.terms;

  function saveDraft() {
    const written = ready();
    if (written) void save(written, 1);
  }

  function submit() {
    setToSubmit(undefined);
    if (toSubmit) void save(toSubmit, 0);
  }

  // What the client has been sent can't become a draft again.
  const left =
    edited && !isDraft(edited)
      ? { label: 'Cancel', onPress: onCancel }
      : { label: 'Save As Draft', onPress: saveDraft, busy: sending === 1 };

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <BusyButton {...left} variant="btnSecondary" disabled={sending === 0} style={styles.button} />
      <BusyButton
        label="Save & Submit"
        onPress={() => setToSubmit(ready())}
        busy={sending === 0}
        disabled={sending === 1}
        style={styles.button}
      />
      <OfferConfirmationModal
        visible={toSubmit !== undefined}
        onClose={() => setToSubmit(undefined)}
        onSubmit={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.white },
  button: {
    ...StyleSheet.flatten([buttonStyles.btnNoMargin, buttonStyles.noBorderRadius]),
    flex: 1,
  },
});
