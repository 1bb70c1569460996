import { Ellipse, Path } from 'react-native-svg';

import { Drawing, type IconProps } from './Drawing';

export const ConeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" ink="outline">
    <Path d="M3.9 17.4 12 2l8.1 15.4" />
    <Ellipse cx={12} cy={18.75} rx={8.5} ry={3.25} />
  </Drawing>
);

export const ConeIconTwo = (props: IconProps) => (
  <Drawing {...props} box="0 0 16 16" unit={16 / 24} ink="lines">
    <Path d="M12 2 3.5 21.5h17zM11.25 9.5l-3.25 7.5" />
  </Drawing>
);

export const ConeThreeIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 20 20" unit={20 / 24} ink="lines">
    <Path d="M1.5 21.5h21M5 21.5 10.3 2.5h3.4L19 21.5M8.4 9.25h7.2M6.6 15.5h10.8" />
  </Drawing>
);

export const ConeFourIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 48 48" unit={2} ink="lines">
    <Path d="M12 1.25c1.5 0 1.9 1.25 2.5 2.5q1.25 2.5 3 5.5a1.9 1.9 0 0 1-3.5 1.5 2.2 2.2 0 0 1-4 0 1.9 1.9 0 0 1-3.5-1.5q1.75-3 3-5.5c.6-1.25 1-2.5 2.5-2.5zM7 12.25l-3 6.75h16l-3-6.75" />
    <Path d="M2.5 22.5h.01M7.25 22.5h.01M12 22.5h.01M16.75 22.5h.01M21.5 22.5h.01" />
  </Drawing>
);
