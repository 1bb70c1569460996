import { useRef, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { LeftArrow, RightArrow, type IconProps } from '@/icons';
import { IconButton, Pager } from '@/widgets';

import type { Picture } from '../Carousel';

import { pagesOf } from './rules';
import { WebPicture } from './WebPicture';

interface ArrowProps {
  label: string;
  Icon: ComponentType<IconProps>;
  side: 'left' | 'right';
  disabled: boolean;
  onPress: () => void;
}

const Arrow = ({ label, Icon, side, disabled, onPress }: ArrowProps) => (
  <IconButton
    label={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.arrow, { [side]: '4%' }, disabled && styles.off]}
  >
    <Icon width={12} height={12} filledColor={colors.black} />
  </IconButton>
);

/** How a search on a computer shows the pictures: a large one and three small ones. */
export function WebLayout({ pictures, width }: { pictures: Picture[]; width: number }) {
  const [page, setPage] = useState(0);
  const scroller = useRef<ScrollView>(null);
  const pages = pagesOf(pictures);

  function moveTo(index: number) {
    // At once, so that a second press while the pages still move leads one further.
    setPage(index);
    scroller.current?.scrollTo({ x: index * width, animated: true });
  }

  return (
    <View style={styles.pages}>
      <Pager width={width} scroller={scroller} onPage={setPage}>
        {pages.map(([first, second, third, fourth], index) => (
          <View key={index} style={[styles.page, { width }]}>
            <WebPicture picture={first} width={width / 2} height={160} />
            <View>
              <View style={styles.page}>
                <WebPicture picture={second} width={width / 4} height={80} />
                <WebPicture picture={third} width={width / 4} height={80} />
              </View>
              <WebPicture picture={fourth} width={width / 2} height={80} />
            </View>
          </View>
        ))}
      </Pager>
      {pages.length > 1 && (
        <>
          <Arrow
            label="Previous"
            Icon={LeftArrow}
            side="left"
            disabled={page === 0}
            onPress={() => moveTo(page - 1)}
          />
          <Arrow
            label="Next"
            Icon={RightArrow}
            side="right"
            disabled={page === pages.length - 1}
            onPress={() => moveTo(page + 1)}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { justifyContent: 'center', backgroundColor: colors.white },
  page: { flexDirection: 'row' },
  arrow: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  off: { backgroundColor: colors.stormColor },
});
