import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const platform: 'ios' | 'android' = Platform.OS === 'ios' ? 'ios' : 'android';

/** Android's; 0 on iOS. */
export const apiLevel: number = Platform.OS === 'android' ? Platform.Version : 0;

export const brand: string = Device.brand ?? '';
export const buildNumber: string = Application.nativeBuildVersion ?? '';
export const versionName: string = Application.nativeApplicationVersion ?? '';
/** The country that the device is set to, as in "AU"; empty when it doesn't say. */
export const region: string = getLocales()[0].regionCode ?? '';
