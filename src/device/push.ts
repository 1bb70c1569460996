import {
  LogLevel,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from 'react-native-onesignal';

export interface PushClick {
  additionalData?: Record<string, unknown>;
}

export interface PushUser {
  email: string;
  tags: Record<string, string>;
}

export const push = {
  /** The service's own log names the seller and quotes messages, so only test builds ask for it. */
  start(appId: string, logsAll: boolean) {
    if (logsAll) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.initialize(appId);
  },

  /** Leads to the device's settings when the seller refused before. */
  askPermission: (): Promise<boolean> => OneSignal.Notifications.requestPermission(true).catch(() => false),

  isPermitted: (): Promise<boolean> => OneSignal.Notifications.getPermissionAsync().catch(() => false),

  /** Shows messages that arrive while the app is open. */
  onForeground(): () => void {
    const show = (event: NotificationWillDisplayEvent) => event.getNotification().display();
    OneSignal.Notifications.addEventListener('foregroundWillDisplay', show);
    return () => OneSignal.Notifications.removeEventListener('foregroundWillDisplay', show);
  },

  onClick(listener: (event: PushClick) => void): () => void {
    const click = ({ notification }: NotificationClickEvent) =>
      listener({ additionalData: notification.additionalData as PushClick['additionalData'] });
    OneSignal.Notifications.addEventListener('click', click);
    return () => OneSignal.Notifications.removeEventListener('click', click);
  },

  /** The service's id of this installation; null until it has one. */
  id: (): Promise<string | null> =>
    OneSignal.User.getOnesignalId().then(
      (id) => id || null,
      () => null,
    ),

  login: (externalId: string) => OneSignal.login(externalId),
  /** What still stands on the lock screen names the seller's clients, so it goes as well. */
  logout() {
    OneSignal.logout();
    OneSignal.Notifications.clearAll();
  },

  describeUser({ email, tags }: PushUser) {
    OneSignal.User.addEmail(email);
    OneSignal.User.addTags(tags);
  },
};
