import { Circle } from 'react-native-svg';
import { Drawing, type IconProps } from './Drawing';

export const ThreeDotsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" ink="solid">
    <Circle cx={8} cy={2.8} r={1.4} />
    <Circle cx={8} cy={8} r={1.4} />
    <Circle cx={8} cy={13.2} r={1.4} />
  </Drawing>
);
