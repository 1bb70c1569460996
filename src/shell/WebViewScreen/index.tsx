import { useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { StackParams } from '@/core/navigation';
import { KeyboardSpace, Private } from '@/widgets';

import { FilePage } from './FilePage';
import { Page } from './Page';
import { isAboutMoney } from './rules';

const fill = { flex: 1 };

/** A page starts anew when the screen is opened again with another address. */
export function WebViewScreen() {
  const { params } = useRoute<RouteProp<StackParams, 'WebViewScreen'>>();
  const Frame = isAboutMoney(params.title) ? Private : View;
  return (
    <KeyboardSpace clearOfEdge style={fill}>
      <SafeAreaView edges={['bottom']} style={fill}>
        <Frame style={fill}>
          {params.fileAs ? (
            <FilePage key={params.link} link={params.link} as={params.fileAs} />
          ) : (
            <Page key={params.link} params={params} />
          )}
        </Frame>
      </SafeAreaView>
    </KeyboardSpace>
  );
}
