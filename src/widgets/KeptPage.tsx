import { createContext, useContext, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { leaveComplaint } from '@/core/notices';

/** Whether the page around is the one that is shown. */
export const IsShown = createContext(true);

interface Props extends ViewProps {
  shown: boolean;
}

/** One of several pages in the same place, which keeps all that is in it while another one is shown. */
export function KeptPage({ shown, style, ...page }: Props) {
  const isAroundShown = useContext(IsShown);
  useEffect(() => (shown ? leaveComplaint : undefined), [shown]);
  return (
    <IsShown value={shown && isAroundShown}>
      <View style={[styles.page, style, !shown && styles.hidden]} {...page} />
    </IsShown>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
