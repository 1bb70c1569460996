import { NativeModules } from 'react-native';

import { standIn as mockStandIn } from './standIns';

const keychain = new Map<string, string>();

const connect = jest.fn(async () => ({ uuid: 'this call' }));

/** Native modules without a mock of their package's own, as far as an answer of theirs matters. */
const answers: Record<string, object> = {
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
  },
  OneSignal: {
    hasNotificationPermission: async () => true,
    getOnesignalId: async () => 'this-phone',
  },
  TwilioVoiceReactNative: { voice_connect_ios: connect, voice_connect_android: connect },
};

/** Android 13 has no permission for storage as a whole any more, and refuses whoever asks for it. */
const { PlatformConstants } = NativeModules;
const constants = PlatformConstants.getConstants();
PlatformConstants.getConstants = () => ({ ...constants, Version: 33 });

for (const [name, known] of Object.entries(answers)) mockStandIn(name, known);

jest.mock('react-native/Libraries/TurboModule/TurboModuleRegistry', () => {
  const registry = jest.requireActual('react-native/Libraries/TurboModule/TurboModuleRegistry');
  return { ...registry, getEnforcing: (name: string) => registry.get(name) ?? mockStandIn(name) };
});

const expo = jest.requireMock('expo-modules-core');
const { requireOptionalNativeModule: mocked } = expo;
expo.requireNativeModule = (name: string) => mockStandIn(name, mocked(name) ?? {});

// These packages can do without their native module, or say so in words of their own.
const optional = [
  'IntercomModule',
  'IntercomEventEmitter',
  'MixpanelReactNative',
  'PdfManager',
  'ReactNativeBlobUtil',
  'RNSentry',
  'TwilioVoiceReactNative',
];
for (const name of optional) NativeModules[name] = mockStandIn(name);

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Its mock was made for an older version. What it says of measurements still holds.
jest.unmock('@shopify/flash-list');
