/*
 * Offers the tutorial video and the way on to the questions. A press on the still picture reports
 * the view and opens the configured address; "Start Quiz" hands over to the parent. The two are
 * independent, so the quiz can be started without the video.
 */
import { Image, StyleSheet, View } from 'react-native';

import { config } from '@/core/config';
import { openOrTell } from '@/core/helpers';
import { colors, layoutStyles } from '@/core/theme';
import { PlayIcon } from '@/icons';
import { BusyButton, CentredText, Pressable } from '@/widgets';

import { PageTitle } from '../PageTitle';

interface Props {
  /**
   * Called on each press of the picture. It tells that the video was asked for, not that it played
   * to the end.
   */
  watched: () => void;
  startQuiz: () => void;
}

export function Tutorial({ watched, startQuiz }: Props) {
  const watch = () => {
    // Reported first, so it doesn't depend on whether the address opens. The opening isn't waited
    // for.
    watched();
    void openOrTell(config.tutorialVideoUrl);
  };

  return (
    <View style={styles.page}>
      <PageTitle title="How the Quellary Platform works tutorial" />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Watch the tutorial video"
        onPress={watch}
        style={styles.video}
      >
        <Image
          source={require('@/assets/images/oboardig-thumnail.jpg')}
          resizeMode="cover"
          style={styles.still}
        />
        <View style={styles.veil}>
          <View style={styles.play}>
            <PlayIcon width={20} height={20} filledColor={colors.white} />
          </View>
        </View>
      </Pressable>
      <CentredText style={[layoutStyles.pageTitleInfoText, layoutStyles.mb20]}>
        Check out the above video to learn about Quellary, how client enquiries work, how to apply to jobs and
        send offers.
      </CentredText>
      <BusyButton label="Start Quiz" onPress={startQuiz} />
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the picture and the half-transparent black veil to the rounded
 * corners. The play button is a circle because its radius, 22, is half its side of 44.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  video: {
    alignSelf: 'center',
    width: 250,
    height: 125,
    marginVertical: 20,
    borderRadius: 10,
    overflow: 'hidden',
  },
  still: { width: '100%', height: '100%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000080',
  },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.grayColorOne,
  },
});
