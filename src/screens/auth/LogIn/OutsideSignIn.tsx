import { useSend } from '@/core/hooks';
import { buttonStyles, colors } from '@/core/theme';
import { appleSignIn } from '@/device/appleSignIn';
import { AppleIcon, GoogleIcon } from '@/icons';
import { BusyButton } from '@/widgets';

import { appleLogin } from '../signIn/appleLogin';
import { googleLogin } from '../signIn/googleLogin';

/** Signing in with an account that the seller has elsewhere. */
export function OutsideSignIn() {
  const [sendGoogle, googleLoginSubmit] = useSend('sign-in with Google', { anew: true });
  const [sendApple, appleLoginSubmit] = useSend('sign-in with Apple', { anew: true });

  return (
    <>
      <BusyButton
        label="Log in With Google"
        variant="socialLoginbtn"
        icon={<GoogleIcon width={24} height={24} />}
        style={buttonStyles.googleLoginbtn}
        textStyle={buttonStyles.googleLoginBtnTxt}
        busy={googleLoginSubmit}
        onPress={() => void sendGoogle(googleLogin)}
      />
      {appleSignIn.isAvailable && (
        <BusyButton
          label="Log in With Apple"
          variant="socialLoginbtn"
          icon={<AppleIcon width={24} height={24} filledColor={colors.white} />}
          style={buttonStyles.appleLoginBtn}
          textStyle={buttonStyles.btnWhiteTxt}
          busy={appleLoginSubmit}
          onPress={() => void sendApple(appleLogin)}
        />
      )}
    </>
  );
}
