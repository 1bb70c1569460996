import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import type { WebViewScreenParams } from '@/core/records';
import { colors, headerStyles } from '@/core/theme';
import { BackIcon } from '@/icons';

import { GlobeButton, HeaderButton } from '../headers';

import { changeScreen, handleWebViewBack } from './backRules';

export function BackButton({ onPress }: { onPress: () => void }) {
  return (
    <HeaderButton label="Back" onPress={onPress} style={headerStyles.headerBackBtn}>
      <BackIcon width={22} height={18} filledColor={colors.secondaryBlack} />
    </HeaderButton>
  );
}

const HeaderGround = () => <View style={styles.ground} />;

/** The look of every header. */
export const headerDefaults: NativeStackNavigationOptions = {
  contentStyle: { backgroundColor: colors.white },
  headerTitleAlign: 'left',
  headerBackVisible: false,
  headerShadowVisible: false,
  headerBackground: HeaderGround,
  headerTitleStyle: headerStyles.pageHeadingText as NativeStackNavigationOptions['headerTitleStyle'],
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

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: '#E8E8E8' },
});
