import { BusyButton, ModalCard } from '@/widgets';
import { TextField } from '@/widgets/form';

import { closeEntry, saveEntry, typeEntry } from '../rules/changes';
import type { Entry } from '../rules/written';

import type { Change } from './form';

interface Props {
  entry: Entry | undefined;
  change: Change;
}

/** Writes a new line, or changes one. */
export function LineDialog({ entry, change }: Props) {
  return (
    <ModalCard visible={entry !== undefined} onClose={() => change(closeEntry)} accessibilityLabel="Item">
      <TextField
        label="Description"
        multiline
        numberOfLines={4}
        value={entry?.item ?? ''}
        onChangeText={(item) => change((written) => typeEntry(written, { item }))}
      />
      <TextField
        label="Total"
        inputMode="decimal"
        value={entry?.amount ?? ''}
        onChangeText={(amount) => change((written) => typeEntry(written, { amount }))}
      />
      <BusyButton label="Continue" onPress={() => change(saveEntry)} />
    </ModalCard>
  );
}
