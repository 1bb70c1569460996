/*
 * Lays out the facts of an order that has no job record to show. Values come from the order
 * itself, shaped by the helpers in the rules and domain modules, and rows whose value is absent
 * are left out, except for the deadline, which has its row in any case. For a blocked order the
 * title and client details are masked here, while the artist lines, the place and the mail
 * addresses receive the flag and deal with it themselves.
 */
import { Text } from 'react-native';

import type { OrderDetails } from '@/core/records';
import { useSeller } from '@/core/store';
import { isPresent, masked } from '@/domain/orderFacts';
import { budgetText, placeText, returnDeadlineDateTypeText } from '@/domain/project';
import { Fact, PlaceFact } from '@/widgets/project';

import { RenderNumberOfArtist } from '../RenderNumberOfArtist';
import { clientDetails, enquiryTitle, surfaceOf } from '../rules';
import { projectStyles } from '../styles';

import { MailAddresses } from './MailAddresses';
import type { Project } from './project';

/** For orders that began with an enquiry instead of a job. */
export function EnquiryLayout({ project }: { project: Project }) {
  // The two call rows are independent: callClient gives a row to press, buyer.mobile one that only
  // shows the number, and both can appear together.
  const { blocked, buyer, callClient, dummyOrder } = project;
  const ownCurrency = useSeller((seller) => seller?.currency);
  // An empty object stands in for a missing order, so the reads below give undefined instead of
  // throwing. Children that must know whether there is an order get project.order, and they render
  // nothing without one.
  const order: Partial<OrderDetails> = project.order ?? {};
  // Width and height appear together or not at all: '120 x 80' gives both rows, while '120 x '
  // gives undefined and so neither.
  const surface = surfaceOf(order);
  // An empty string, not undefined, means that the order doesn't say what the client is, hence the
  // comparison with '' below.
  const client = clientDetails(order);
  const { order_city: city, order_area: area, order_country: country, google_address } = order;

  return (
    <>
      <Text accessibilityRole="header" style={projectStyles.title}>
        {enquiryTitle(order, blocked)}
      </Text>
      <RenderNumberOfArtist
        order={project.order}
        source="actionSheet"
        isOutsideMembership={blocked}
        style={projectStyles.artists}
      />
      {isPresent(order.order_id) && (
        <Fact shape="line" kind="number" label="Enquiry Id:">
          {`#${order.order_id}`}
        </Fact>
      )}
      {isPresent(order.job_id) && (
        <Fact shape="line" kind="number" label="Job Id:">
          {`#${order.job_id}`}
        </Fact>
      )}
      {surface && (
        <>
          <Fact shape="line" kind="width" label="Width:">
            {surface.width}
          </Fact>
          <Fact shape="line" kind="height" label="Height:">
            {surface.height}
          </Fact>
        </>
      )}
      <Fact shape="line" kind="deadline" label="Deadline:">
        {returnDeadlineDateTypeText(order.art_specific_date, order.deadline_type)}
      </Fact>
      {isPresent(order.budget) && (
        <Fact shape="line" kind="budget" label="Budget:">
          {budgetText(order.budget!, order.currency, ownCurrency)}
        </Fact>
      )}
      {client !== '' && (
        <Fact shape="line" kind="client" label="Client Details:">
          <Text style={projectStyles.words}>{blocked ? masked(client) : client}</Text>
        </Fact>
      )}
      {callClient && (
        <Fact shape="line" kind="call" label="Call:" onPress={callClient}>
          Click to Call
        </Fact>
      )}
      {buyer?.mobile ? (
        <Fact shape="line" kind="call" label="Call:">
          {buyer.mobile}
        </Fact>
      ) : null}
      {isPresent(google_address) && (
        <PlaceFact
          label="Location:"
          place={placeText({ city, area, country, google_address })}
          blocked={blocked}
          showOnMap={project.showOnMap}
        />
      )}
      <MailAddresses
        project={project}
        showsOwn={!dummyOrder}
        ownLabel="Your Email Id"
        source="Enquiry details popup"
      />
    </>
  );
}
