import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StatusBar, StyleSheet, useWindowDimensions, View, type ViewToken } from 'react-native';

import { colors } from '@/core/theme';

import { slides, type Slide } from './slides';
import { WayIn } from './WayIn';
import { WelcomeSlide } from './WelcomeSlide';

/** A page counts as in view once most of it is. */
const inView = { itemVisiblePercentThreshold: 51 };

export function Welcome() {
  const { width } = useWindowDimensions();
  const focused = useIsFocused();
  const [activeIndex, setActiveIndex] = useState(slides[0].id);

  const onViewableItemsChanged = ({ viewableItems }: { viewableItems: ViewToken<Slide>[] }) => {
    if (viewableItems.length) setActiveIndex(viewableItems[0].item.id);
  };

  return (
    <View style={styles.page}>
      {focused && <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />}
      <FlatList
        data={slides}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <WelcomeSlide {...item} />}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        horizontal
        pagingEnabled
        disableIntervalMomentum
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={inView}
      />
      <WayIn activeIndex={activeIndex} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black, overflow: 'hidden' } });
