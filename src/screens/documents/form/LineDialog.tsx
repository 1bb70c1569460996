import { BusyButton, ModalCard, useGivenUp } from '@/widgets';
import { TextField } from '@/widgets/form';

import { closeEntry, leaveEntry, saveEntry, typeEntry } from '../rules/changes';
import type { Entry } from '../rules/written';

import type { Change } from './form';

interface Props {
  entry: Entry | undefined;
  change: Change;
}

/** Writes a new line, or changes one. */
export const LineDialog = ({ entry, change }: Props) => (
  <ModalCard visible={entry !== undefined} onClose={() => change(leaveEntry)} accessibilityLabel="Item">
    {entry && <Fields entry={entry} change={change} />}
  </ModalCard>
);

function Fields({ entry, change }: { entry: Entry; change: Change }) {
  useGivenUp(() => change(closeEntry));
  return (
    <>
      <TextField
        label="Description"
        multiline
        numberOfLines={4}
        value={entry.item}
        onChangeText={(item) => change((written) => typeEntry(written, { item }))}
      />
      <TextField
        label="Total"
        inputMode="decimal"
        // A digit typed behind the "50.00" that stands there would make thousands of it.
        selectTextOnFocus
        value={entry.amount ?? ''}
        onChangeText={(amount) => change((written) => typeEntry(written, { amount }))}
      />
      <BusyButton label="Continue" onPress={() => change(saveEntry)} />
    </>
  );
}
