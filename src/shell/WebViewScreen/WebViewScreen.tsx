import { useRoute, type RouteProp } from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';

import { Page } from './Page';

/** A page starts anew when the screen is opened again with another address. */
export function WebViewScreen() {
  const { params } = useRoute<RouteProp<StackParams, 'WebViewScreen'>>();
  return <Page key={params.link} params={params} />;
}
