import 'expo';
import { AppRegistry } from 'react-native';

import { MainApp } from '@/shell/MainApp';

AppRegistry.registerComponent('qly', () => MainApp);
