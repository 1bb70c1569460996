import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { AverageReview } from '@/core/records';
import { getState } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { DesktopIcon, MobileIcon } from '@/icons';
import { Checkable } from '@/widgets/form';
import { Sheet, SheetClose, SheetScroll } from '@/widgets/sheet';

import type { Picture } from '../Carousel';

import { MobileLayout } from './MobileLayout';
import { WebLayout } from './WebLayout';

export const PREVIEW_SHEET = 'search-page-portfolio-actionsheet';

interface Props {
  /** Those that are shown. */
  pictures: Picture[];
  reviews: AverageReview[];
  category: number;
}

const track = (action: string) => MixPanelTrack.portfolioCustomerPreview(getState().sellerDetails, action);

const layouts = [
  { name: 'Web View', Icon: DesktopIcon },
  { name: 'Mobile View', Icon: MobileIcon },
];

/** How clients find the seller's work in a search. */
export function PortfolioSearchView({ pictures, reviews, category }: Props) {
  const { width, height } = useWindowDimensions();
  const [layout, setLayout] = useState('Web View');

  function close(hide: () => Promise<void>) {
    track('Close Search View');
    void hide();
  }

  return (
    <Sheet id={PREVIEW_SHEET} label="Customer Preview">
      {(_, hide) => (
        <>
          <SheetClose onPress={() => close(hide)} />
          <SheetScroll
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.content, { minHeight: height / 2 }]}
          >
            <Text style={styles.text}>
              The first four images displayed in the below format is how the client&apos;s first see&apos;s
              your profile on search page. You can drag and switch images to fit them properly.
            </Text>
            <View role="radiogroup" accessibilityLabel="Search page" style={styles.layouts}>
              {layouts.map(({ name, Icon }) => (
                <Checkable
                  key={name}
                  role="radio"
                  accessibilityLabel={name}
                  checked={name === layout}
                  onPress={() => {
                    setLayout(name);
                    track(name);
                  }}
                  style={[styles.layout, name === layout && styles.current]}
                >
                  <Icon width={22} height={22} filledColor={colors.black} />
                </Checkable>
              ))}
            </View>
            {layout === 'Web View' ? (
              <WebLayout pictures={pictures} width={width - 60} />
            ) : (
              <MobileLayout pictures={pictures} reviews={reviews} category={category} width={width - 100} />
            )}
          </SheetScroll>
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, paddingHorizontal: 30, paddingBottom: 30 },
  text: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt },
  layouts: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  layout: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 6,
    backgroundColor: colors.stormColor,
  },
  current: { backgroundColor: colors.secondary },
});
