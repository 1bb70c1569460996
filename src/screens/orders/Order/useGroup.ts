import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { actions, getState, useStore } from '@/core/store';

import { ALL, groupAskedFor, type DisplayType, type Group } from '../rules';

/**
 * The group that is shown: the seller's choice, or what the dashboard asked for before it came here.
 * `onRequest` tells that the dashboard has changed it.
 */
export function useGroup({ onRequest }: { onRequest: () => void }) {
  const [choice, choose] = useState<Group | DisplayType>(() => getState().orderDisplayType || ALL);
  const statuses = useStore((state) => state.orderStatusList);
  const group = typeof choice === 'string' ? groupAskedFor(choice, statuses) : choice;

  const takeRequest = useEffectEvent(() => {
    const asked = getState().orderDisplayType;
    // Archived orders stay until the seller leaves them; the request waits.
    if (!asked || group.key === 'Archived') return;
    choose(asked);
    onRequest();
    actions.setDisplayType('');
  });

  const navigation = useNavigation();
  useEffect(() => {
    // The request that opened this screen for the first time is the first choice.
    if (getState().orderDisplayType) actions.setDisplayType('');
    return navigation.addListener('focus', () => takeRequest());
  }, [navigation]);

  return [group, choose] as const;
}
