import type { Response, ServerReply } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ownPlace } from '@/core/kept';
import { ShowMessage } from '@/core/notices';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';
import { Question } from '@/widgets';

import type { Kind } from './rules/price';

export interface Deletion {
  /** As its editor calls it for `useSend`: they wait for each other. */
  what: string;
  write: () => Promise<Response<ServerReply> | undefined>;
  /** Nothing when nobody can tell. */
  isGone: () => Promise<boolean | undefined>;
  track: () => void;
  onGone: () => void;
}

interface Props {
  kind: Kind;
  /** Missing while nothing is asked. */
  deletion: Deletion | undefined;
  onClose: () => void;
}

export function DeleteDocument({ kind, deletion, onClose }: Props) {
  const { orderId } = useOpenOrder();
  const what = deletion?.what;
  const [send, busy, named] = useSend(`deletion of ${what}`, { record: what, ...ofOrder(orderId) });

  const remove = ({ what: its, write, isGone, track, onGone }: Deletion) =>
    send(async (once) => {
      const gone = await once({ content: 'deleted', trace: null, write, hasArrived: isGone });
      track();
      if (!gone) return;
      // The next document may get its number.
      ownPlace(its).write(undefined);
      onGone();
      ShowMessage.message(named(`Your ${kind[0].toUpperCase()}${kind.slice(1)} was deleted successfully`));
    });

  return (
    <Question
      visible={deletion !== undefined}
      onClose={onClose}
      title={`Are you sure you want to delete this ${kind}?`}
      answers={[
        { label: 'No' },
        { label: 'Yes', variant: 'btnTernary', busy, onPress: () => deletion && void remove(deletion) },
      ]}
    />
  );
}
