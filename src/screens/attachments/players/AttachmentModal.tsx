import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { FlatList, StatusBar, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, layoutStyles } from '@/core/theme';
import { CloseIcon, DownloadIcon } from '@/icons';
import { FadeIn, IconButton } from '@/widgets';
import { Overlay } from '@/widgets/overlay';

import { openOutside } from '../openOutside';

import { ZoomableImage } from './ZoomableImage';

interface Props {
  arrayOfImages: string[];
  /** Counted from 0. */
  index: number;
  visibility: boolean;
  closeAttachmentModal: () => void;
}

/** Pictures to swipe through and zoom into. It reads its properties when it is created: draw it only while open. */
export function AttachmentModal({ arrayOfImages, index, visibility, closeAttachmentModal }: Props) {
  const [modalVisible, setModalVisible] = useState(visibility);
  const [images] = useState(arrayOfImages);
  const [visibleIndex, setVisibleIndex] = useState(index + 1);
  const [zoomed, setZoomed] = useState(false);
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  const closeModal = () => {
    setModalVisible(false);
    closeAttachmentModal();
  };

  return (
    <Overlay visible={modalVisible} onClose={closeModal}>
      <FadeIn role="dialog" aria-modal accessibilityLabel="Pictures" style={styles.page}>
        <StatusBar barStyle="light-content" backgroundColor={colors.black} />
        <FlatList
          horizontal
          pagingEnabled
          // One finger turns the page, or moves a picture that has been zoomed into.
          scrollEnabled={!zoomed}
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          data={images}
          keyExtractor={(link, place) => `${place} ${link}`}
          initialScrollIndex={index}
          initialNumToRender={1}
          windowSize={3}
          getItemLayout={(_, place) => ({ length: width, offset: width * place, index: place })}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setVisibleIndex(Math.round(nativeEvent.contentOffset.x / width) + 1)}
          renderItem={({ item }) => (
            <ZoomableImage url={item} width={width} height={height} onZoom={setZoomed} />
          )}
        />
        <LinearGradient
          colors={['transparent', colors.black]}
          start={{ x: 0.5, y: 0.5 }}
          end={{ x: 0.5, y: 1 }}
          style={styles.foot}
        >
          <Text style={styles.counter}>{`${visibleIndex}/${images.length}`}</Text>
        </LinearGradient>
        <IconButton
          label="Download"
          onPress={() => openOutside(images[visibleIndex - 1])}
          style={[styles.button, { top, right: 50 }]}
        >
          <DownloadIcon width={30} height={30} filledColor={colors.IconInactiveColor} />
        </IconButton>
        <IconButton label="Close" onPress={closeModal} style={[styles.button, { top, right: 0 }]}>
          <CloseIcon width={30} height={30} filledColor={colors.IconInactiveColor} />
        </IconButton>
      </FadeIn>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  button: { position: 'absolute', width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 150,
    justifyContent: 'flex-end',
    paddingBottom: 40,
    pointerEvents: 'none',
  },
  counter: {
    ...layoutStyles.regularTxtSmall,
    ...layoutStyles.semiBoldTxt,
    color: colors.white,
    textAlign: 'center',
  },
});
