import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import { config } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { actions, getState, useStore } from '@/core/store';
import { buttonStyles, layoutStyles, modalStyles } from '@/core/theme';
import { platform } from '@/device/platform';
import { AppReviewIcon, GoogleIcon } from '@/icons';
import { BusyButton, CentredText, ModalCard, Pressable, TextLink } from '@/widgets';
import { WhenSeen } from '@/widgets/overlay';

const store = platform === 'android' ? 'Play' : 'App';

function track(action: string) {
  const [sellerId, ...role] = sellerFacts();
  MixPanelTrack.appReview(sellerId, action, ...role);
}

function close() {
  actions.setAppReviewModal({ showAppReviewModal: false, showAppReviewModalAfterPortfolio: false });
  track('Close Popup');
}

function openStore() {
  void openOrTell(platform === 'android' ? config.playStoreUrl : config.appStoreUrl);
  track('Click on Review');
}

function openGoogle() {
  void openOrTell(config.googleUrl);
  track('Google');
}

/** Asks the seller to rate the app after their first job: when they come back to an order, not at once. */
export function AppReviewModal() {
  const isFocused = useIsFocused();
  const isDue = useStore((state) => state.showAppReviewModal && !state.showAppReviewModalAfterPortfolio);
  useEffect(() => {
    if (!isFocused || !getState().showAppReviewModalAfterPortfolio) return;
    actions.setAppReviewModal({ showAppReviewModal: true, showAppReviewModalAfterPortfolio: false });
  }, [isFocused]);

  return (
    <ModalCard visible={isDue} onClose={close} title="Rate Us" queue="appReview">
      <WhenSeen run={() => track('View Popup')} />
      <View style={modalStyles.modalImgContainer}>
        <AppReviewIcon width={100} height={100} />
      </View>
      <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>
        {`We appreciate your support in using our app and hope you're enjoying it. We kindly request your feedback by leaving a review on ${store} Store or Google.`}
      </CentredText>
      <Pressable accessibilityRole="button" onPress={openGoogle} style={buttonStyles.googleReviewBtn}>
        <View style={buttonStyles.googleReviewBtnIconWrap}>
          <GoogleIcon width={30} height={30} />
        </View>
        <View style={buttonStyles.googleReviewBtnTxtWrap}>
          <CentredText style={[buttonStyles.googleReviewBtnTxt, styles.google]}>
            Click here to leave us a review on <Text style={layoutStyles.boldTxt}>Google!</Text>
          </CentredText>
        </View>
      </Pressable>
      <BusyButton label={`Rate Us On ${store} Store`} onPress={openStore} />
      <TextLink accessibilityRole="button" onPress={close} style={styles.later}>
        Ask Me Later
      </TextLink>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  text: { marginVertical: 15 },
  google: { paddingHorizontal: 8 },
  later: {
    ...layoutStyles.regularTxtSmall,
    ...layoutStyles.textDecorationUnderline,
    alignSelf: 'center',
    padding: 10,
  },
});
