/*
 * Loads the clients who follow the seller and lists them under two column labels, with grey shapes
 * until they are there. The rows are numbered on arrival, and that number serves as their key in
 * the list.
 */
import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import type { ClientFollower } from '@/core/records';
import { knownSeller } from '@/core/refresh';
import { ListScreen } from '@/widgets';

import { Client } from './Client';
import { ColumnLabels } from './ColumnLabels';
import { numbered } from './numbered';
import { Placeholder } from './Placeholder';

/**
 * Neither request needs the other's result, so both run at once. The seller is used for the
 * analytics event alone, and the list is shown without one, too.
 */
async function fetchFollowers() {
  const [reply, seller] = await Promise.all([
    ApiCall.getSaveArtAndFollowers({ type: 'artist' }),
    knownSeller(),
  ]);
  MixPanelTrack.followersList(seller?.seller_id, seller?.first_name, seller?.email);
  return numbered(rowsOf(reply) as ClientFollower[] | undefined);
}

/** The clients who follow the seller. */
export function FollowersModal() {
  const followers = useLoad(fetchFollowers);
  return (
    <ListScreen
      {...followers}
      refresh={undefined}
      idOf={({ place }) => place}
      render={(client) => <Client {...client} />}
      header={<ColumnLabels left="Followers Name" right="Followed On" />}
      placeholder={<Placeholder of="clients" />}
      empty="No Data to Preview"
    />
  );
}
