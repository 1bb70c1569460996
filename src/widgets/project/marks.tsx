import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';
import type { RequirementKind } from '@/domain/project';

const pin = 'M12 21s-7-6-7-11.5a7 7 0 0 1 14 0C19 15 12 21 12 21zM12 7a2.5 2.5 0 1 0 0 5a2.5 2.5 0 1 0 0-5z';

const shapes = {
  category:
    'M12 3.5a8.5 8.5 0 1 0 0 17c1.4 0 1.9-.9 1.9-1.8 0-1.3-1.2-1.5-1.2-2.7 0-1 .8-1.7 1.8-1.7h2.3a3.7 3.7 0 0 0 3.7-3.7C20.5 6.5 16.7 3.5 12 3.5zM7.5 12v.01M9.3 8v.01M14.5 7.7v.01',
  shoot: 'M3.5 8h4l1.5-2.5h6L16.5 8h4v11h-17zM12 10a3.2 3.2 0 1 0 0 6.4a3.2 3.2 0 1 0 0-6.4z',
  sculpting: 'M12 3.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 1 0 0-7zM6 17c0-3 2-5 6-5s6 2 6 5zM9 17v3.5h6V17',
  shipping:
    'M3 6h10.5v10.5H3zM13.5 9.5h4l3.5 3.5v3.5h-7.5M7.5 15a1.8 1.8 0 1 0 0 3.6a1.8 1.8 0 1 0 0-3.6zM17 15a1.8 1.8 0 1 0 0 3.6a1.8 1.8 0 1 0 0-3.6z',
  material: 'M20.5 3.5 10.5 13.5M8.5 13.5c-4 0-2 4.5-5 6 4.5 1.5 8 0 8-3a3 3 0 0 0-3-3z',
  shootTag: 'M4 5h16v14H4zM4 16l4.5-4.5L13 16l3-3 4 4M15.5 8.7v.01',
  design: 'M4 4h13v5H4zM17 6.5h3V12h-8.5v3M10 15h3v5.5h-3z',
  wall: 'M3.5 5h17v14h-17zM3.5 9.7h17M3.5 14.3h17M9 5v4.7M15 5v4.7M12 9.7v4.6M9 14.3V19M15 14.3V19',
  property: 'M5 20.5V4h9v16.5M14 9h5v11.5M3 20.5h18M8 8h3M8 12h3M8 16h3',
  size: 'M4 10V4h6M20 14v6h-6M4 4l7 7M20 20l-7-7',
  height: 'M12 3.5v17M8.5 7 12 3.5 15.5 7M8.5 17l3.5 3.5 3.5-3.5',
  width: 'M3.5 12h17M7 8.5 3.5 12 7 15.5M17 8.5l3.5 3.5-3.5 3.5',
  number: 'M9.5 4 7.5 20M16.5 4l-2 16M4.5 9h15.5M4 15h15.5',
  client: 'M12 4a3.7 3.7 0 1 0 0 7.4A3.7 3.7 0 1 0 12 4zM4.5 20c0-3.7 3-6 7.5-6s7.5 2.3 7.5 6',
  state: pin,
  studio: pin,
  place: pin,
  duration: 'M12 3.5a8.5 8.5 0 1 0 0 17a8.5 8.5 0 1 0 0-17zM12 7.5V12l3 2',
  deadline: 'M4 5.5h16v15H4zM8 3v4.5M16 3v4.5M4 10.5h16',
  budget:
    'M12 3.5a8.5 8.5 0 1 0 0 17a8.5 8.5 0 1 0 0-17zM14.8 9c-.5-1-1.5-1.5-2.8-1.5-3.8 0-3.5 4 0 4.5s3.8 4.5 0 4.5c-1.3 0-2.3-.5-2.8-1.5M12 6v12',
  mail: 'M3.5 6h17v12.5h-17zM3.5 7l8.5 6.5L20.5 7',
  call: 'M6.5 3.5h3l1.5 4-2 1.5a11 11 0 0 0 5 5l1.5-2 4 1.5v3a2 2 0 0 1-2.2 2A16 16 0 0 1 4.5 5.7a2 2 0 0 1 2-2.2z',
} satisfies Record<RequirementKind, string> & Record<string, string>;

export type Kind = keyof typeof shapes;

interface Props {
  kind: Kind;
  size?: number;
  color?: string;
}

/** Says at a glance what a line of the project is about. */
export const Mark = ({ kind, size = 18, color = colors.primary }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
    <Path
      d={shapes[kind]}
      fill="none"
      stroke={color}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
