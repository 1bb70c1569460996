import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Called before the first drawing; otherwise the system hides the splash screen by itself. */
  keep: (): void => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: (): void => void SplashScreen.hideAsync().catch(() => {}),
};
