/*
 * Draws the icons for kinds of file. The office and PDF icons go through `Document`, which lays
 * down a folded page and puts the caller's lettering on top; the others build on `Drawing`
 * directly, some with the same `Page`. Icons that set `filledColor` do so after spreading the
 * props, so the colour of the file type wins over the caller's.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/core/theme';

import { Drawing, type IconProps } from './Drawing';
import { Page } from './shapes';

interface DocumentProps extends IconProps {
  box?: string;
  /**
   * Box units for one drawing unit. The default 71.68 is 1792 / 25, so the page is drawn in a
   * space 25 high and about 21.4 wide.
   */
  unit?: number;
  children: ReactNode;
}

/** A document whose type stands on the page. */
function Document({ box = '0 0 1536 1792', unit = 71.68, children, ...props }: DocumentProps) {
  return (
    <Drawing {...props} box={box} unit={unit} ink="lines">
      <Page x={1.25} y={1} width={19} height={23} fold={6.5} />
      {children}
    </Drawing>
  );
}

/**
 * The box is smaller but has the same proportions: 14.476 / (16.889 / 25) is again about 21.4, so
 * the shared page still fits.
 */
export const PDFIcon = (props: IconProps) => (
  <Document {...props} box="0 0 14.476 16.889" unit={16.889 / 25} filledColor="#ff0000">
    <Path
      d="M4.75 18.5v-5h1.1a1.5 1.5 0 0 1 0 3h-1.1M9.4 13.5v5h.7a2 2 0 0 0 2-2v-1a2 2 0 0 0-2-2zM17 13.5h-2.4v5M16.6 16h-2"
      strokeWidth={1.25}
    />
  </Document>
);

export const PPTIcon = (props: IconProps) => (
  <Document {...props} filledColor="#D04423">
    <Path d="M8.25 19.5v-8h3a2.5 2.5 0 0 1 0 5h-3" strokeWidth={2} />
  </Document>
);

export const DocIon = (props: IconProps) => (
  <Document {...props} filledColor="#285192">
    <Path d="m6 11.5 2 8 2.75-7.25 2.75 7.25 2-8" strokeWidth={2} />
  </Document>
);

export const ExcelIcon = (props: IconProps) => (
  <Document {...props} filledColor="#1d6f42">
    <Path d="m7.75 11.5 6 8m0-8-6 8" strokeWidth={2} />
  </Document>
);

/**
 * The three day marks are lines only .01 long. Their square caps turn each into a block about 2.75
 * wide; without caps they would all but disappear.
 */
export const IcsIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 25} ink="lines" filledColor={colors.primary}>
    <Rect x={2} y={3.5} width={21} height={20} rx={2} />
    <Path d="M7.5 1.25v4.5M17.5 1.25v4.5M2 9.5h21" />
    <Path
      d="M7 16.5h.01M12.5 16.5h.01M18 16.5h.01"
      strokeWidth={2.75}
      strokeLinecap="square"
      strokeLinejoin="miter"
    />
  </Drawing>
);

export const FileIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 1024 1024" unit={1024 / 25} ink="lines" filledColor={colors.blue}>
    <Page x={3} y={1} width={19} height={23} fold={6.5} />
    <Path d="M10 13a2.5 2.5 0 1 1 3.7 2.2c-.8.45-1.2.9-1.2 1.7M12.5 19.75v.01" strokeWidth={2} />
  </Drawing>
);

export const ImageIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 34} ink="outline">
    <Rect x={3} y={4} width={28} height={26} rx={3} />
    <Path d="m3 25 8.5-9 7 7.5 4.5-4.5 8 7.5" />
    <Circle cx={22.5} cy={11.5} r={2.75} />
  </Drawing>
);

export const VideoIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 34} ink="outline">
    <Page x={5} y={2} width={24} height={30} fold={8} />
    <Path d="M13.5 15.5v8.5l7.25-4.25z" />
  </Drawing>
);

/**
 * The note's head has its centre at 14.25 and a radius of 2.5, so its right edge meets the stem at
 * 16.75. Move one and the other must follow.
 */
export const AudioIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 34} ink="outline">
    <Page x={5} y={2} width={24} height={30} fold={8} />
    <Path d="M16.75 24V14l4 2.5" />
    <Circle cx={14.25} cy={24} r={2.5} />
  </Drawing>
);

export const NoFileIcon = (props: IconProps) => (
  <Drawing {...props} box="0 0 24 24" unit={24 / 34} ink="outline">
    <Page x={5} y={2} width={24} height={30} fold={8} />
  </Drawing>
);
