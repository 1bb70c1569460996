import type { Response, ServerReply } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ownPlace } from '@/core/kept';
import { ShowMessage } from '@/core/notices';
import type { UploadedFile } from '@/core/records';
import { draftOf } from '@/domain/drafts';
import { ofOrder, useOpenOrder } from '@/screens/openOrder';
import { Question } from '@/widgets';

import type { Kind } from './rules/price';
import { whatIsSent } from './whatIsSent';

export interface Deletion {
  /** As its editor calls it for `useSend`: they wait for each other. */
  what: string;
  write: () => Promise<Response<ServerReply> | undefined>;
  /** What the server has of it by now. Nothing when nobody can tell. Once that `isAsked`, it may be the one that is missing. */
  look: (isAsked: boolean) => Promise<'gone' | 'paid' | 'there' | undefined>;
  track: () => void;
  onGone: () => void;
}

const paid = (kind: Kind) =>
  `Your client has made a payment meanwhile, so this ${kind} can’t be deleted any more.`;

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

  const remove = ({ what: its, write, look, track, onGone }: Deletion) =>
    send(async (once) => {
      let now: Awaited<ReturnType<typeof look>>;
      const gone = await once({
        content: 'deleted',
        async trace() {
          now = await look(false);
          return now && null;
        },
        write: async () =>
          now === 'there' ? write() : { status: 200, data: { success: now === 'gone', message: paid(kind) } },
        async hasArrived() {
          const found = await look(true);
          return found && found === 'gone';
        },
      });
      track();
      if (!gone) return;
      // The next document may get its number.
      ownPlace(its).write(undefined);
      // Nor may its paper still go to the client.
      const draft = draftOf(orderId);
      const isPaper = ({ document }: UploadedFile) =>
        document !== undefined && whatIsSent(document.kind, orderId, document.count) === its;
      draft.hold(draft.files().filter((file) => !isPaper(file)));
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
