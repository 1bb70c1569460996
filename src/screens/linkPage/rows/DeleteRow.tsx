import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { LinkvaleLink } from '@/core/records';
import { Question } from '@/widgets';

import { track } from '../track';
import type { Page } from '../usePage';

interface Props {
  page: Page;
  /** Missing while nothing is asked. */
  row: LinkvaleLink | undefined;
  onClose: () => void;
}

export function DeleteRow({ page, row, onClose }: Props) {
  const [send, busy] = useSend(`deletion of link page row ${row?.id}`);

  const remove = (gone: LinkvaleLink) =>
    send(async (once) => {
      const isGone = await page.remove(once, gone.id);
      track.row(gone.type === 'heading' ? 'Delete Heading' : 'Delete Link', page.slug, gone, false);
      if (isGone) ShowMessage.message('Link deleted successfully!');
    });

  return (
    <Question
      // Once it is gone there is nothing left to ask. Another row may be asked about by then.
      visible={page.rows.some(({ id }) => id === row?.id)}
      onClose={onClose}
      title="Delete Link"
      answers={[{ label: 'Cancel' }, { label: 'Yes', busy, onPress: () => row && void remove(row) }]}
    >
      {`Are you sure you wish to delete ${row?.title ?? ''}`}
    </Question>
  );
}
