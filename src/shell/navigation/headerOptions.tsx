import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { WebViewScreenParams } from '@/core/records';
import { useStore } from '@/core/store';
import { colors } from '@/core/theme';
import { isEditing } from '@/domain/orderEditors';
import { BackButton, Boundary } from '@/widgets';

import { GlobeButton, Header } from '../headers';

import { changeScreen, handleWebViewBack } from './backRules';

/** What closes an editor is another button than what leaves the order: a double tap presses only the first. */
function ScreenBack() {
  const closesEditor = useStore(isEditing);
  return <BackButton key={String(closesEditor)} onPress={changeScreen} />;
}

/** What all screens have in common. */
export const headerDefaults: NativeStackNavigationOptions = {
  contentStyle: { backgroundColor: colors.white },
  header: ({ options, route }) => (
    <Boundary
      of={route.params}
      fallback={() => <Header options={{ title: options.title, headerLeft: options.headerLeft }} />}
    >
      <Header options={options} />
    </Boundary>
  ),
  headerLeft: () => <ScreenBack />,
};

interface PageRoute {
  params?: object;
}

export const webPageOptions =
  (signedIn: boolean) =>
  ({ route }: { route: PageRoute }): NativeStackNavigationOptions => {
    const { title, linkToOpen } = (route.params ?? {}) as Partial<WebViewScreenParams>;
    return {
      title: title ?? 'Attachment',
      headerRight: linkToOpen ? () => <GlobeButton link={linkToOpen} /> : undefined,
      headerLeft: () => <BackButton onPress={signedIn ? handleWebViewBack : changeScreen} />,
    };
  };
