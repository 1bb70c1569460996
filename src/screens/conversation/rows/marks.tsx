import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

const line = { fill: 'none', strokeWidth: 1.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** One tick for a message on its way, two once the client has seen it. */
export const Ticks = ({ mark }: { mark: 'sent' | 'read' }) => (
  <Svg
    width={16}
    height={11}
    viewBox="0 0 16 11"
    role="img"
    accessibilityLabel={mark === 'read' ? 'Read' : 'Sent'}
  >
    <Path d="m1 6 3.2 3.2L10.5 2" {...line} stroke={mark === 'read' ? colors.blue : colors.bgTernary} />
    {mark === 'read' && <Path d="m7.5 8.2 1 1L14.8 2" {...line} stroke={colors.blue} />}
  </Svg>
);

/** Beside the handset of a call that nobody took, or that broke off. */
export const Missed = ({ failed }: { failed: boolean }) => (
  <Svg width={8} height={8} viewBox="0 0 8 8" aria-hidden>
    <Path d={failed ? 'M4 1v3.6M4 6.8v.01' : 'm1.5 1.5 5 5m0-5-5 5'} {...line} stroke={colors.customRed} />
  </Svg>
);
