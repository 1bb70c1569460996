/*
 * Registers MainApp as qly, the name the native side must request.
 */
import 'expo';
import { AppRegistry } from 'react-native';

import '@/device/startedAt';
import { MainApp } from '@/shell/MainApp';

AppRegistry.registerComponent('qly', () => MainApp);
