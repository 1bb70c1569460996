import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';

/** A pencil in a circle: something is written and not sent. */
export const DraftMark = () => (
  <Svg width={15} height={15} viewBox="0 0 30 30" role="img" aria-label="Unsent message">
    <Path
      fill={colors.secondaryBlack}
      fillRule="evenodd"
      d="M15 0a15 15 0 1 0 0 30a15 15 0 1 0 0-30zM7.5 22.5l1.2-5 9.6-9.6a1.8 1.8 0 0 1 2.5 0l1.3 1.3a1.8 1.8 0 0 1 0 2.5l-9.6 9.6z"
    />
  </Svg>
);
