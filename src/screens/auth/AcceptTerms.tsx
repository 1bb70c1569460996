import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ApiCall } from '@/core/api';
import { config, sites } from '@/core/config';
import { useForm, useSend, type Once } from '@/core/hooks';
import { open, useLeave } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { changeSeller, refreshSeller, refreshServiceData } from '@/core/refresh';
import { sleep } from '@/core/sleep';
import { actions, useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { BadgeCheckFilledIcon } from '@/icons';
import { EmptyPage, TextLink } from '@/widgets';
import { FormScreen, SignatureField, Ticks, type Signature } from '@/widgets/form';

const conditions = [
  'I agree to keep conversations with customers on the platform. If a site visit happens, I agree to bring the customer back to the platform to complete the project.',
  "I agree to Quellary's 20% commission fee.",
  'I agree and understand not to share my personal information such as email addresses, phone numbers and personal banking details with customers.',
];

const THANKS = `Thank you for accepting Quellary’s Terms & Conditions. Hold tight while a team member activates your account. If you need further assistance reach out to ${config.contactEmail}`;

const openTerms = () =>
  open('WebViewScreen', { link: `${sites.public}/artist-terms`, title: 'Artist Terms & Conditions' });

/** The notice can be read before the page changes under it. The button stays busy: this is signed once. */
const PAUSE = 200;

/** A seller signs what the marketplace can't do without, before it activates the account. */
export function AcceptTerms() {
  const form = useForm(() => ({ agreed: [] as string[], signature: undefined as Signature | undefined }));
  const leave = useLeave();
  const isAccepted = useSeller((seller) => seller?.is_accepted_terms === 1);
  const [, busy] = useSend('terms agreement');

  // What was signed here before may have arrived since, though nobody heard of it.
  useEffect(() => void refreshSeller(), []);

  async function acceptTerms(once: Once) {
    const { agreed, signature } = form.answers;
    if (agreed.length < conditions.length || !signature) {
      return ShowMessage.message('Please tick all the terms & input your signature!');
    }
    const signBase64ImageURL = await signature.toPng();
    const isSigned = await once({
      content: 'signed',
      isRepeatable: true,
      write: () => ApiCall.updateAccountTerms({ is_accepted_terms: 1, signBase64ImageURL }),
      async hasArrived() {
        const now = await refreshSeller();
        return now && now.is_accepted_terms === 1;
      },
    });
    if (!isSigned) return;
    // Nobody is asked twice, even if the new records can't be fetched now.
    changeSeller({ is_accepted_terms: 1 });
    await Promise.all([refreshServiceData(), refreshSeller()]);
    actions.reloadProfile(true);
    ShowMessage.message(THANKS);
    await sleep(PAUSE);
    leave();
  }

  if (isAccepted && !busy) {
    return (
      <EmptyPage
        picture={<BadgeCheckFilledIcon width={70} height={70} />}
        title="Terms Accepted Successfully"
        text={THANKS}
        retryLabel="Okay"
        onRetry={leave}
      />
    );
  }
  return (
    <FormScreen what="terms agreement" onSave={acceptTerms} saveLabel="I Understand" closes>
      <Text style={layoutStyles.regularTxt}>
        We understand that commissioning art is a unique and custom process. Behind the scenes, the team at
        Quellary works hard to find and drive jobs to artists on our platform.
      </Text>
      <Text style={bold}>
        If you source an enquiry/lead through the Quellary platform, the following terms and conditions must
        be abided by:
      </Text>
      <Ticks {...form.pick('agreed')} options={conditions} />
      <Text style={[bold, styles.details]}>
        To read the complete Quellary terms & conditions in detail, please head over{' '}
        <TextLink onPress={openTerms} style={layoutStyles.textDecorationUnderline}>
          here
        </TextLink>
      </Text>
      <Text style={[bold, styles.signature]}>Your signature:</Text>
      <SignatureField {...form.pick('signature')} />
    </FormScreen>
  );
}

const bold = [layoutStyles.regularTxt, layoutStyles.boldTxt];

const styles = StyleSheet.create({
  details: { marginTop: 20 },
  signature: { marginBottom: 5 },
});
