import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { accepted } from '@/core/api';
import { useSend } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { BusyButton, TextLink } from '@/widgets';

import { EmailWindow } from './EmailWindow';
import { mailCode, trackChange, trackOwn } from './verification';

interface Props {
  /** The seller wants another address; without it they prove the one they have. */
  requestEmailChange?: boolean;
  /** The record may have changed. */
  getSellerDetails: () => void;
}

/** Opens the window in which a code sent by e-mail proves the seller's address. */
export function VerifyEmail({ requestEmailChange = false, getSellerDetails }: Props) {
  const [isOpen, setOpen] = useState(false);
  const email = useSeller((seller) => seller?.email) ?? '';
  const [send, busy] = useSend(`verification code for ${email}`);

  function requestOtp() {
    trackOwn('Button Click');
    void send(async () => {
      if (accepted(await mailCode(email))) setOpen(true);
    });
  }

  function change() {
    trackChange('Button Click');
    setOpen(true);
  }

  return (
    <>
      {requestEmailChange ? (
        <TextLink accessibilityRole="button" onPress={change} style={styles.link}>
          Change Email
        </TextLink>
      ) : (
        <BusyButton
          label="Verify Email"
          variant="btn"
          busy={busy}
          onPress={requestOtp}
          style={styles.button}
          textStyle={buttonStyles.btntxtSmallWhite}
        />
      )}
      {isOpen && (
        <EmailWindow
          isChange={requestEmailChange}
          email={email}
          close={() => setOpen(false)}
          getSellerDetails={getSellerDetails}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 120, minHeight: 40 },
  link: {
    ...layoutStyles.regularTxtExtraSmall,
    ...layoutStyles.textDecorationUnderline,
    alignSelf: 'flex-start',
  },
});
