import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { dropScreen, useLeave, useOnCall, type StackParams } from '@/core/navigation';

import { startCall } from './startCall';

type Call = ReturnType<typeof startCall>;

/** The call that this screen makes. It lasts no longer than the screen is seen. */
export function useClientCall() {
  const { key, params } = useRoute<RouteProp<StackParams, 'MobileCalling'>>();
  const navigation = useNavigation();
  const leave = useLeave();
  const call = useRef<Call>(undefined);
  const [isRinging, setRinging] = useState(false);
  const [connectedAt, setConnectedAt] = useState<number>();
  const [endedAt, setEndedAt] = useState<number>();
  useOnCall('talk', true);

  const begin = useEffectEvent(() =>
    startCall(params, {
      onRinging: () => setRinging(true),
      onConnected: setConnectedAt,
      onOver: setEndedAt,
      leave,
    }),
  );
  useEffect(() => {
    const started = begin();
    call.current = started;
    const forget = navigation.addListener('blur', () => {
      started.abandon();
      // Whatever was opened over it doesn't lead back to a call that is over.
      dropScreen(key);
    });
    return () => {
      forget();
      started.abandon();
    };
  }, [navigation, key]);

  return { call, isRinging, connectedAt, endedAt };
}
