/*
 * Wraps `App` in what it draws on: the store, gestures, safe areas and the keyboard. `Boundary`
 * stands inside them all, so `NotShown` still has them when `App` can't be drawn, and the store
 * keeps its state through a retry.
 */
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { Boundary, KeyboardRoot } from '@/widgets';

import { App } from './App';
import { NotShown } from './NotShown';
import { watchForCrashes } from './startUp/launch';

// Called as the module loads, so it is in place before the first render.
watchForCrashes();

export function MainApp() {
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SafeAreaProvider>
          <KeyboardRoot>
            <Boundary fallback={(again) => <NotShown again={again} />}>
              <App />
            </Boundary>
          </KeyboardRoot>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}
