/*
 * Renders a job's description and shortens it once layout proves it long. The text is first laid
 * out in full, then measure asks the parent for 'cut', and from there the button switches between
 * 'cut' and 'opened'. The parent holds that state, so this component only reads it and calls the
 * setter.
 */
import { PixelRatio, StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';

import { fonts, layoutStyles } from '@/core/theme';
import { isSoldArtwork, masked } from '@/domain/orderFacts';
import { plainText } from '@/domain/project';
import { Pressable } from '@/widgets';

import { boldParts } from '../rules';

import type { JobProject } from './project';

/** Whole until it proves to be long; then cut, or opened by the seller. */
export type Reading = 'whole' | 'cut' | 'opened';

const LINES = 3;

interface Props {
  project: JobProject;
  hidden: boolean;
  reading: Reading;
  setReading: (reading: Reading) => void;
}

export function Description({ project: { job, order }, hidden, reading, setReading }: Props) {
  const text = job.job_description ?? '';
  // Undefined unless the order is a sold artwork whose text may be read. The text is then rendered
  // as one string, masked or plain, without bold parts.
  const parts = !hidden && isSoldArtwork(order) ? boldParts(plainText(text)) : undefined;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const line = fonts.lineHeightParaSizeThree * PixelRatio.getFontScale();
    // With a scaled line height of 20 the limit is 70, so three lines (60) stay whole and four
    // (80) are cut. Without the check for 'whole', an opened text would be cut again by its own
    // tall layout.
    if (reading === 'whole' && nativeEvent.layout.height > (LINES + 0.5) * line) setReading('cut');
  }

  return (
    <View style={styles.description}>
      <Text
        style={layoutStyles.regularTxtSmall}
        numberOfLines={reading === 'cut' ? LINES : undefined}
        onLayout={measure}
      >
        {parts
          ? parts.map((part, index) => (
              <Text key={index} style={part.bold && layoutStyles.semiBoldTxt}>
                {part.text}
              </Text>
            ))
          : hidden
            ? masked(text)
            : plainText(text)}
      </Text>
      {reading !== 'whole' && (
        <Pressable
          accessibilityRole="button"
          onPress={() => setReading(reading === 'cut' ? 'opened' : 'cut')}
        >
          <Text style={[layoutStyles.regularTxtSmall, layoutStyles.textDecorationUnderline]}>
            {reading === 'cut' ? 'Read More' : 'Read Less'}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ description: { marginVertical: 8, alignItems: 'flex-start' } });
