import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { getState, useStore } from '@/core/store';
import { fonts, layoutStyles } from '@/core/theme';
import { clientName } from '@/domain/clientName';
import { ChatProfileImg } from '@/widgets';

import { Header, HEADER_HEIGHT } from './Header';
import { Tabs } from './Tabs';

interface Props {
  /** Known before the order's record is, and also when that could not be loaded. */
  orderId: Id;
  children: ReactNode;
}

/** All files of the open order by kind, under the client's name. `children` stand between the two. */
export function OrderAttachments({ orderId, children }: Props) {
  const order = useStore((state) => state.orderDetails[0]);
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [nameTop, setNameTop] = useState(0);
  const [nameInView, setNameInView] = useState(true);

  const shortName = clientName(order?.first_name?.trim(), order?.last_name);

  useEffect(() => {
    MixPanelTrack.orderAttachment(getState().sellerDetails, orderId);
  }, [orderId]);

  return (
    <>
      <Header title={nameInView ? 'Contact Info' : shortName} scrolled={!nameInView} />
      <ScrollView
        bounces={false}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          setNameInView(nameTop >= y && nameTop <= y + height);
        }}
        contentContainerStyle={{ minHeight: height * 1.15 }}
      >
        <View style={styles.client}>
          <ChatProfileImg
            img={null}
            firstName={order?.first_name}
            lastName={order?.last_name}
            statusCode="order-attachment"
          />
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            style={styles.name}
            onLayout={({ nativeEvent }) => setNameTop(nativeEvent.layout.y)}
          >
            {shortName}
          </Text>
          <Text style={layoutStyles.regularTxtExtraSmall}>#{orderId}</Text>
        </View>
        {children}
        {/* As high as the page, so that a list can be scrolled to fill it. */}
        <View style={{ flexGrow: 1, height: height - top - bottom - HEADER_HEIGHT }}>
          <Tabs orderId={orderId} shortName={shortName} />
        </View>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  client: { alignItems: 'center', paddingTop: 15, paddingHorizontal: 20 },
  name: {
    ...layoutStyles.regularTxt,
    ...layoutStyles.semiBoldTxt,
    fontSize: fonts.headingThree,
    lineHeight: fonts.lineHeightHeadingThree,
    marginVertical: 5,
  },
});
