import '@shopify/flash-list/jestSetup';
import 'react-native-gesture-handler/jestSetup';

import './crash';
import './fetch';
import './packages';
import './sandbox';
import './timers';
