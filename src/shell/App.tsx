/*
 * Draws the app inside its providers: the navigator, the overlays that belong to no single screen,
 * and the snackbar. Until `useStartUp` and the fonts are done there is only the loader. After that
 * `loggedIn` from the store picks the stack, and signing in also sets off the refresh and the push
 * check. The navigator tells `followScreen` of its changes, which keeps the overlay layer and the
 * journal on the current route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';

import { navigationRef, navigatorIsReady } from '@/core/navigation';
import { actions, useSeller, useStore } from '@/core/store';
import { colors, useAppFonts } from '@/core/theme';
import { report } from '@/device/sandbox';
import { checkPushId } from '@/domain/pushId';
import { QuizModal } from '@/screens/auth';
import { Rehearsal } from '@/screens/conversation';
import { ProgressCalculator } from '@/screens/dashboard';
import { Loader, noteLanding } from '@/widgets';
import { Beneath, layer, OverlayLayer } from '@/widgets/overlay';

import { linking } from './links/appLinks';
import { SignedInStack } from './navigation/SignedInStack';
import { SignedOutStack } from './navigation/SignedOutStack';
import {
  AppUpdateModal,
  NoInternetView,
  NotificationAlertActionSheet,
  PermissionSettingsModal,
} from './overlays';
import { Snackbar } from './Snackbar';
import { storePage, updateNeed } from './startUp/appVersion';
import { tellMessenger } from './startUp/messengerUser';
import { quizGate } from './startUp/quizGate';
import { refreshAtStart } from './startUp/refreshAtStart';
import { useStartUp } from './startUp/useStartUp';

/** The overlays belong to the topmost screen, and the sandbox's journal follows it too. */
function followScreen() {
  const route = navigationRef.getCurrentRoute();
  // The state also changes without a new screen, as when params are set; the journal must not note
  // the same one again. Keys are compared, not names, so two screens of one name still count as
  // two.
  if (route?.key === layer.current().screen) return;
  layer.setScreen(route?.key);
  if (route) report({ kind: 'screen', name: route.name });
}

/**
 * `onStateChange` isn't called for the first screen, so it is followed from here. That comes
 * first, so that whatever `navigatorIsReady` sets off finds the layer on the right screen.
 */
function screensAreReady() {
  followScreen();
  navigatorIsReady();
}

export function App() {
  const { isLoading, isConnected, setConnected } = useStartUp();
  const fontsAreReady = useAppFonts();
  const loggedIn = useStore((state) => state.loggedIn);
  const seller = useSeller();
  const needsPermission = useStore((state) => state.showPermissionSettingsModal);
  // `updateNeed.current` has to return the same object until something changes: a new one at each
  // call would make React render without end.
  const { needsUpdate, needsForceUpdate } = useSyncExternalStore(updateNeed.subscribe, updateNeed.current);
  const showQuizModal = useSyncExternalStore(quizGate.subscribe, quizGate.isOpen);

  useEffect(() => {
    // Runs again whenever the seller's record is replaced, so the messenger hears of changes too;
    // while there is none, nothing is told.
    if (loggedIn && seller) tellMessenger(seller);
  }, [loggedIn, seller]);

  // A seller who has just signed in: the first screens need the whole record.
  useEffect(() => {
    // Signing out ends here, and the next sign-in runs both calls again.
    if (isLoading || !loggedIn) return;
    // Neither call is awaited: the screens are drawn meanwhile.
    void refreshAtStart();
    void checkPushId();
  }, [isLoading, loggedIn]);

  // Has to stay below the hooks, which must run in the same order on every render. While the
  // loader stands there is no navigator yet, so `screensAreReady` hasn't run either.
  if (isLoading || !fontsAreReady) return <Loader />;
  // The capture handler on the outermost view is asked before the views inside it get a touch.
  // `Snackbar` stands outside the navigator and after it, so it needs none of its context and can
  // lie over its screens.
  return (
    <View style={styles.app} onStartShouldSetResponderCapture={noteLanding}>
      <StatusBar barStyle="dark-content" backgroundColor={colors.white} />
      <NavigationContainer
        ref={navigationRef}
        linking={linking}
        documentTitle={{ enabled: false }}
        fallback={<ActivityIndicator style={styles.app} size="large" color={colors.primary} />}
        onReady={screensAreReady}
        onStateChange={followScreen}
        // A push message may name a screen that a signed-out seller can't see: then nothing opens.
        onUnhandledAction={() => {}}
      >
        <Beneath>{loggedIn ? <SignedInStack /> : <SignedOutStack />}</Beneath>
        {needsUpdate && (
          <AppUpdateModal
            visible
            forceUpdate={needsForceUpdate}
            url={storePage}
            needUpdateModalOff={updateNeed.putOff}
          />
        )}
        <NoInternetView netOn={isConnected} checkConnection={setConnected} />
        {loggedIn && <ProgressCalculator />}
        {loggedIn && <Rehearsal />}
        {showQuizModal && seller && (
          <QuizModal isModalVisible sellerDetails={seller} handleQuizModal={quizGate.handleQuizModal} />
        )}
        <PermissionSettingsModal
          visible={needsPermission}
          permissionModalOff={() => actions.showPermissionSettingsModal(false)}
        />
        <NotificationAlertActionSheet />
        <OverlayLayer />
      </NavigationContainer>
      <Snackbar />
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: colors.white } });
