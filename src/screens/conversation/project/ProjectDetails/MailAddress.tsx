import { openOrTell } from '@/core/helpers';
import { InfoMark } from '@/widgets';
import { Fact } from '@/widgets/project';

import { CopyButton } from '../CopyButton';

interface Props {
  label: string;
  address: string;
  /** What kind of address this is. */
  meaning: string | undefined;
  /** Missing for an address that the seller may not use. */
  onCopy: (() => void) | undefined;
}

export function MailAddress({ label, address, meaning, onCopy }: Props) {
  const marks = (
    <>
      {onCopy && <CopyButton what={label} onPress={onCopy} />}
      {meaning && <InfoMark text={meaning} />}
    </>
  );
  return (
    <Fact
      shape="wide"
      kind="mail"
      label={label}
      extra={marks}
      onPress={onCopy && (() => void openOrTell(`mailto:${address}`))}
    >
      {address}
    </Fact>
  );
}
