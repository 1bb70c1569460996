import { useEffect, useState } from 'react';

import { refreshPriceRange } from '@/core/refresh';
import { getSeller } from '@/core/store';
import { currentAppState, onAppState } from '@/device/appState';
import { onLink } from '@/device/links';
import { watchNetwork } from '@/device/network';
import { isOnline } from '@/device/online';
import { Permission, PERMISSION_TYPE } from '@/device/permissions';
import { platform } from '@/device/platform';
import { push } from '@/device/push';
import { splash } from '@/device/splash';
import { checkPushId } from '@/domain/pushId';
import { SubscriptionRole } from '@/domain/tiers';

import { handlePushNotification } from '../links/handlePushNotification';
import { handleUrl } from '../links/handleUrl';

import { checkAppVersion } from './appVersion';
import { recallSeller, restoreSignIn, startPush } from './launch';
import { remindOfNotifications } from './notificationsOff';
import { refreshAtStart } from './refreshAtStart';

function askForTracking() {
  return onAppState((state) => {
    if (platform === 'ios' && state === 'active') void Permission.requestMultiple([PERMISSION_TYPE.tracking]);
  });
}

/** What may have changed while the app was out of sight. */
function checkAgain() {
  void checkAppVersion();
  void refreshAtStart();
  void checkPushId();
  const seller = getSeller();
  const tier = seller?.subscription_role;
  if (!seller || (tier !== SubscriptionRole.silver && tier !== null)) void refreshPriceRange();
  void remindOfNotifications();
}

function onReturn(listener: () => void) {
  let last = currentAppState();
  return onAppState((state) => {
    if (last !== 'active' && state === 'active') listener();
    last = state;
  });
}

/** Starts everything that lives as long as the app. Only reading the sign-in holds the first screen back. */
export function useStartUp() {
  const [isLoading, setLoading] = useState(true);
  const [isConnected, setConnected] = useState(true);

  useEffect(() => {
    const ends: (() => void)[] = [];
    let mounted = true;

    const start = async () => {
      splash.hide();
      ends.push(askForTracking());
      await restoreSignIn();
      if (!mounted) return;
      setLoading(false);
      ends.push(
        watchNetwork((state) => {
          const online = isOnline(state);
          if (online !== undefined) setConnected(online);
        }),
      );
      await startPush();
      await recallSeller();
      if (!mounted) return;
      void remindOfNotifications();
      ends.push(push.onForeground(), push.onClick(handlePushNotification), onReturn(checkAgain));
    };
    const started = start();
    // From the beginning: one that arrives during the start would be lost.
    ends.push(onLink((link) => void started.then(() => handleUrl(link))));

    return () => {
      mounted = false;
      ends.forEach((end) => end());
    };
  }, []);

  return { isLoading, isConnected, setConnected };
}
