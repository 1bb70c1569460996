import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { Id } from '@/core/api';
import type { ServerText } from '@/core/records';
import { layoutStyles, modalStyles } from '@/core/theme';

import { CentredText } from '../CentredText';

import { PolicyLinks } from './PolicyLinks';

export interface FlagTextProps {
  flagType: ServerText | undefined;
  sellerFirst?: ServerText;
  orderId: Id;
  firstName?: ServerText;
  lastName?: ServerText;
  onLeave: () => void;
}

const Paragraph = ({ children }: { children: ReactNode }) => (
  <Text style={[layoutStyles.regularTxtSmall, styles.paragraph]}>{children}</Text>
);
const Bold = ({ children }: { children: ReactNode }) => <Text style={layoutStyles.boldTxt}>{children}</Text>;
const Title = ({ children }: { children: ReactNode }) => (
  <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
    {children}
  </CentredText>
);

const Greeting = ({ name }: { name: ServerText | undefined }) =>
  name ? <Paragraph>Hi {name},</Paragraph> : null;

const Regards = () => (
  <>
    <Paragraph>Regards</Paragraph>
    <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>Quellary Team</Text>
  </>
);

/** Why the conversation was flagged and what the seller can do about it. */
export function FlagText({ flagType, sellerFirst, orderId, firstName, lastName, onLeave }: FlagTextProps) {
  switch (flagType) {
    case 'breach_of_policy':
      return (
        <>
          <Greeting name={sellerFirst} />
          <Paragraph>
            We have flagged your conversation <Bold>(#{orderId})</Bold> for potential terms and conditions
            violations.
          </Paragraph>
          <Paragraph>
            Sharing of information or documents with info such as insta handles, email and phone numbers with
            the sole purpose of dealing with the client outside of Quellary knowledge is not within the
            boundaries of terms accepted by you.
          </Paragraph>
          <Paragraph>
            Order number <Bold>#{orderId}</Bold>
            {'  with client '}
            <Bold>
              {firstName} {lastName}
            </Bold>
            {'  has been flagged by our team as a potential breach falling in the above category.'}
          </Paragraph>
          <Paragraph>
            Please get back to the team by using the chat below to share the present situation with this
            client. Not actioning this will lead to cancellation of future leads from Quellary to your
            account.
          </Paragraph>
          <Regards />
        </>
      );
    case 'message':
      return (
        <>
          <Title>Lack of action to a new or an existing customer</Title>
          <Paragraph>
            If an enquiry does not interest you, please click the {'"I\'m not interested"'} button on your
            dashboard or app. Or reply to the customer.
          </Paragraph>
          <Paragraph>
            3 Blue Flags - Will lead to new enquiries being paused until the flags are removed.
          </Paragraph>
        </>
      );
    case 'otp_jobs':
      return (
        <>
          <Greeting name={sellerFirst} />
          <Paragraph>
            We have flagged <Bold>(#{orderId})</Bold> on your account as there was outside contact information
            shared in the conversation and there has been no further movement on the platform.
          </Paragraph>
          <Paragraph>
            Please get back to the team by using the chat below to close this flag. It is important that you
            help us clear out the flag on your account as soon as possible.
          </Paragraph>
          <Regards />
        </>
      );
    default:
      return (
        <>
          <Title>This conversation has been flagged by Quellary.</Title>
          <Paragraph>
            {"We've flagged your conversation due to a potential terms and conditions violation."}
          </Paragraph>
          <Paragraph>
            Please avoid taking conversations off the platform or sending potential clients personal contact
            details.
          </Paragraph>
          <Paragraph>
            <PolicyLinks onLeave={onLeave} />
          </Paragraph>
        </>
      );
  }
}

const styles = StyleSheet.create({ paragraph: { marginTop: 12 } });
