import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { KeyboardRoot } from '@/widgets';

import { App } from './App';
import { watchForCrashes } from './startUp/launch';

watchForCrashes();

export function MainApp() {
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SafeAreaProvider>
          <KeyboardRoot>
            <App />
          </KeyboardRoot>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
