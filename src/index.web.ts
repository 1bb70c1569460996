import 'expo';
import { AppRegistry } from 'react-native';
import { enableScreens } from 'react-native-screens';

import { MainApp } from '@/shell/MainApp';

// Without this the text of hidden tabs counts as visible in the browser.
enableScreens(true);

AppRegistry.registerComponent('qly', () => MainApp);
AppRegistry.runApplication('qly', { rootTag: document.getElementById('root') });
