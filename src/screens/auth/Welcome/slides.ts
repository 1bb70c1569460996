import type { ImageSourcePropType } from 'react-native';

import { layoutStyles } from '@/core/theme';

const words = {
  heading: 'Commission your art with Quellary',
  txt: "We're here to do the hard work for you!",
  cls: layoutStyles.whiteText,
};

export interface Slide {
  id: string;
  imgUri: ImageSourcePropType;
  heading: string;
  txt: string;
  cls: object;
}

export const slides: Slide[] = [
  { id: '01', imgUri: require('@/assets/images/qly-mobile-welcome-img2.jpg'), ...words },
  { id: '02', imgUri: require('@/assets/images/qly-mobile-welcome-img3.jpg'), ...words },
  { id: '03', imgUri: require('@/assets/images/qly-mobile-welcome-img1.jpg'), ...words },
];
