import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { actions, getSeller, getState } from '@/core/store';
import { buttonStyles, modalStyles } from '@/core/theme';
import { CentredText, Question } from '@/widgets';

import { PictureChoice } from './PictureChoice';

interface Props {
  /** Links; there is at least one. */
  pictures: string[];
  projectType: string;
  orderId: Id;
  /** Sellers are asked to rate the app after their first one. */
  isFirstJob?: boolean;
  title?: string;
  onClose: () => void;
}

/** Offers to show a picture of the finished job on the seller's profile. */
export function AddToPortfolioModal({ pictures, projectType, orderId, isFirstJob, title, onClose }: Props) {
  const [chosen, setChosen] = useState<string>();
  const { height } = useWindowDimensions();

  function close() {
    if (isFirstJob && !getState().showAppReviewModal) {
      actions.setAppReviewModal({ showAppReviewModal: true, showAppReviewModalAfterPortfolio: true });
    }
    onClose();
  }

  function navigateToPortfolio() {
    if (!chosen) return ShowMessage.message('Please select a portfolio to upload');
    close();
    open('Portfolio', { category: projectType, imageLink: chosen });
    const seller = getSeller();
    MixPanelTrack.afterOrderCompletionPortfolio(seller?.seller_id, seller?.email, orderId);
  }

  return (
    <Question
      visible
      onClose={close}
      title={title}
      answers={[
        { label: 'Not Now', textStyle: buttonStyles.btntxtSmall },
        { label: 'Add to Portfolio', textStyle: buttonStyles.btntxtSmall, onPress: navigateToPortfolio },
      ]}
    >
      <CentredText style={[modalStyles.ModalInfoTxt, !title && styles.first]}>
        One more thing! Why not show off your project on your profile? Select from the below pictures and
        they’ll be uploaded to your portfolio.
      </CentredText>
      <ScrollView
        nestedScrollEnabled
        style={[styles.pictures, { maxHeight: height / 2 - 70 }]}
        contentContainerStyle={styles.rows}
      >
        {pictures.map((link, place) => (
          <PictureChoice
            key={`${place} ${link}`}
            link={link}
            chosen={link === chosen}
            onPress={() => setChosen(link === chosen ? undefined : link)}
          />
        ))}
      </ScrollView>
    </Question>
  );
}

const styles = StyleSheet.create({
  first: { marginTop: 20 },
  pictures: { flexGrow: 0, marginVertical: 15 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, paddingTop: 8 },
});
