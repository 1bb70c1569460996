import { Image, StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { accepted, ApiCall } from '@/core/api';
import { useForm, useSend } from '@/core/hooks';
import { back, open, useLeave } from '@/core/navigation';
import { markComplaint, ShowMessage } from '@/core/notices';
import { growth, layoutStyles } from '@/core/theme';
import { isEmailAddress } from '@/domain/emailAddress';
import { BusyButton, CentredText, Held, Pressable } from '@/widgets';

import { EmailField } from './EmailField';
import { FormPage } from './FormPage';
import { PageTitle } from './PageTitle';

async function formValidation(email: string, leave: () => void) {
  if (!email) return ShowMessage.message('Email Address cannot be blank');
  if (!isEmailAddress(email)) return ShowMessage.message('Please Enter a valid Email Address');
  if (!accepted(await ApiCall.forgotPasswordLink({ email }))) return markComplaint();
  MixPanelTrack.forgotPassword(email);
  ShowMessage.message(
    'Password reset link send successfully, please check your email to reset password from it.',
  );
  leave();
}

const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="link" onPress={onPress}>
    <Text
      maxFontSizeMultiplier={growth.large}
      style={[layoutStyles.regularTxt, layoutStyles.boldTxt, layoutStyles.primaryText]}
    >
      {label}
    </Text>
  </Pressable>
);

export function ForgotPassword() {
  const form = useForm(() => ({ email: '' }));
  const [send, isLoading] = useSend('password reset');
  const leave = useLeave();
  const submit = () => void send(() => formValidation(form.answers.email, leave));

  return (
    <FormPage>
      <Image
        source={require('@/assets/images/forgot-password.png')}
        resizeMode="contain"
        style={styles.picture}
      />
      <PageTitle title="Forgot Your Password?" info="Enter your email address to reset your password." />
      <Held when={isLoading}>
        <EmailField
          {...form.text('email')}
          label="Email Address"
          returnKeyType="send"
          onSubmitEditing={submit}
        />
      </Held>
      <BusyButton label="Reset Password" busy={isLoading} onPress={submit} style={styles.button} />
      <CentredText style={[layoutStyles.regularTxt, styles.question]}>
        Don&apos;t need to reset your password?
      </CentredText>
      <View style={styles.links}>
        <Link label="Login" onPress={back} />
        <Text maxFontSizeMultiplier={growth.large} style={layoutStyles.regularTxt}>
          {' or '}
        </Text>
        <Link label="Sign Up" onPress={() => open('SignUp')} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: 150, height: 150, alignSelf: 'center' },
  button: { marginTop: 20 },
  question: { marginBottom: 0 },
  links: { flexDirection: 'row', justifyContent: 'center' },
});
