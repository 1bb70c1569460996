import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { useForm, useSend, type Task } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import { knownSeller } from '@/core/refresh';
import { BusyButton, Held, ScreenScroll } from '@/widgets';
import { TextField } from '@/widgets/form';

const empty = { newPassword: '', confirmNewPassword: '' };

const MAY_BE_CHANGED =
  'No answer came. Your password may have been changed all the same: if the old one is refused at your next sign-in, please try the new one.';

const input = {
  placeholder: '***************',
  mandatory: true,
  secret: true,
  autoCapitalize: 'none',
  autoComplete: 'new-password',
} as const;

export function ChangePassword() {
  const form = useForm(() => empty);
  const [send, isLoading] = useSend('new password');
  useEffect(() => MixPanelTrack.changePassword(), []);

  const change: Task = async (once) => {
    const { newPassword: password, confirmNewPassword: confirm } = form.answers;
    if (!password || !confirm) return ShowMessage.message('Passwords cannot be empty');
    if (password !== confirm) return ShowMessage.message('Both passwords should match');
    const { seller_id = '' } = (await knownSeller()) ?? {};
    const isChanged = await once({
      content: password,
      isRepeatable: true,
      write: () => ApiCall.changePassword({ password, confirm, seller_id }),
      // Only signing in could tell.
      hasArrived: async () => undefined,
      silence: () => MAY_BE_CHANGED,
    });
    if (!isChanged) return;
    form.set(empty);
    ShowMessage.message('Password Changed Successfully');
  };

  function submit() {
    Keyboard.dismiss();
    void send(change);
  }

  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      <Held when={isLoading}>
        <TextField {...form.text('newPassword')} {...input} label="New Password" />
        <TextField {...form.text('confirmNewPassword')} {...input} label="Confirm New password" />
      </Held>
      <BusyButton label="Change Password" busy={isLoading} onPress={submit} style={styles.button} />
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: '5%', paddingBottom: 30 },
  button: { marginTop: 40 },
});
