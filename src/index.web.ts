import 'expo';
import { AppRegistry } from 'react-native';
import { enableScreens } from 'react-native-screens';

import '@/device/browserColumn';
import '@/device/coveredScreens';
import { MainApp } from '@/shell/MainApp';

// Without this the text of hidden tabs counts as visible in the browser.
enableScreens(true);

// With a keyboard a browser presses only those links that have an address.
const pressLink = ({ key, target }: KeyboardEvent) => {
  if (key === 'Enter' && (target as Element).matches('[role=link]:not([href])'))
    (target as HTMLElement).click();
};
document.addEventListener('keydown', pressLink, true);

AppRegistry.registerComponent('qly', () => MainApp);
AppRegistry.runApplication('qly', { rootTag: document.getElementById('root') });
