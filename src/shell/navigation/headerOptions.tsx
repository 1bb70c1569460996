import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { WebViewScreenParams } from '@/core/records';
import { colors, headerStyles } from '@/core/theme';
import { BackIcon } from '@/icons';

import { GlobeButton, Header, HeaderButton } from '../headers';

import { changeScreen, handleWebViewBack } from './backRules';

export function BackButton({ onPress }: { onPress: () => void }) {
  return (
    <HeaderButton label="Back" onPress={onPress} style={headerStyles.headerBackBtn}>
      <BackIcon width={22} height={18} filledColor={colors.secondaryBlack} />
    </HeaderButton>
  );
}

/** What all screens have in common. */
export const headerDefaults: NativeStackNavigationOptions = {
  contentStyle: { backgroundColor: colors.white },
  header: ({ options }) => <Header options={options} />,
  headerLeft: () => <BackButton onPress={changeScreen} />,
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
