import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';
import { PhoneIcon } from '@/icons';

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

export const AnsweredCallMark = () => <PhoneIcon width={12} height={12} filledColor="#00b300" />;

/** An arrow that bounces off a handset lying down. */
export const MissedCallMark = () => (
  <Svg width={10} height={10} viewBox="0 0 20 20" fill={colors.customRed}>
    <Path d="M10 10.5c4 0 7.3 1.3 9.2 3.2.8.8.8 1.9.1 2.7l-1.2 1.4c-.6.7-1.5.8-2.3.4l-2.3-1.2c-.7-.4-1-1-.9-1.8l.1-1.3a13 13 0 0 0-5.4 0l.1 1.3c.1.8-.2 1.4-.9 1.8l-2.3 1.2c-.8.4-1.7.3-2.3-.4L.7 16.4c-.7-.8-.7-1.9.1-2.7 1.9-1.9 5.2-3.2 9.2-3.2z" />
    <Path
      d="M3.5 5.5v-4h4M3.8 1.8l6.2 6 6.5-6.5"
      fill="none"
      stroke={colors.customRed}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
