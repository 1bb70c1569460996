/*
 * Renders up to two mail rows: the seller's own relay address and an address for the client. Both
 * relay addresses are derived from a first name and the order id, and an empty one drops its row.
 * The client's row also needs an order that is neither a dummy nor archived.
 */
import { capitalised } from '@/core/helpers';
import { isArchived, masked } from '@/domain/orderFacts';

import { copyRelayAddress } from '../../notices';
import { relayAddress } from '../../sending';

import { MailAddress } from './MailAddress';
import type { Project } from './project';

interface Props {
  project: Project;
  showsOwn: boolean;
  ownLabel: string;
  /** Where an address was copied, for the reports. */
  source: string;
}

/** The addresses under which the seller and the client reach each other about this order. */
export function MailAddresses({ project, showsOwn, ownLabel, source }: Props) {
  const { order, buyer, blocked, dummyOrder } = project;
  if (!order) return null;
  const { order_id, first_name, seller_first_name } = order;
  const own = relayAddress(seller_first_name, order_id);
  const relay = relayAddress(first_name, order_id);
  // The buyer's own email wins over the relay address. An empty or missing one falls back to the
  // relay, and only then does the row explain what kind of address it is. A blocked order shows
  // the masked relay instead and offers no copying.
  const client = buyer?.email || relay;
  const name = (first_name ?? '').trim();

  return (
    <>
      {showsOwn && own !== '' && (
        <MailAddress
          label={ownLabel}
          address={own}
          meaning={`This is your unique email address for this order only (${order_id}). Share this with the customer to schedule meetings or to discuss this order. Emails will appear in your email inbox.`}
          onCopy={() => void copyRelayAddress(own, order_id, source)}
        />
      )}
      {!dummyOrder && !isArchived(order) && relay !== '' && (
        <MailAddress
          label={`${capitalised(name)}'s Email Id`}
          address={blocked ? masked(relay) : client}
          meaning={
            client === relay
              ? `This is ${name}'s Quellary email for the order (${order_id}). It can be used to contact the client directly or send meeting invites.`
              : undefined
          }
          onCopy={blocked ? undefined : () => void copyRelayAddress(client, order_id, source, 'buyer')}
        />
      )}
    </>
  );
}
