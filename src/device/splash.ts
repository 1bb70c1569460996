import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  hide: (): void => void SplashScreen.hideAsync().catch(() => {}),
};
