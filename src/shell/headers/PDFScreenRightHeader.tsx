import type { RouteProp } from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';

import { GlobeButton } from './GlobeButton';

export function PDFScreenRightHeader({ route }: { route: RouteProp<StackParams, 'PdfScreen'> }) {
  return <GlobeButton link={route.params?.link} />;
}
