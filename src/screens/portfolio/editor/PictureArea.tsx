import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOnTrue } from '@/core/hooks';
import { colors } from '@/core/theme';
import { BinIcon, CropperIcon, DefaultIcon, PlusIcon, ThreeDotsIcon } from '@/icons';
import { IconButton } from '@/widgets';
import { Field } from '@/widgets/form';
import { Menu, showSheet } from '@/widgets/sheet';
import { useScrollTo } from '@/widgets/useScrollTo';

import { captionOf, Hint } from './hints';
import { hasSubImages, MOST_SUBS, type Slot, type Target } from './pictures';
import { Tile } from './Tile';
import { PICK_SHEET, type UsedPictures } from './usePictures';

const OPTIONS_SHEET = 'sub-images-options';

interface Props extends UsedPictures {
  category: number;
  /** Of each picture that is on its way, by the key of its place. */
  percents: Partial<Record<number, number>>;
  error: string | undefined;
}

/** The main picture of an artwork and the further ones, each to be chosen, cropped, swapped and removed. */
export function PictureArea({ pictures, category, percents, error, ...can }: Props) {
  const { main, subs } = pictures;
  const pick = (target: Target) => showSheet(PICK_SHEET, { target });
  const area = useRef<View>(null);
  const scrollTo = useScrollTo();
  // "Save" is pressed at the end of the form, and how far they are is seen here.
  useOnTrue(Object.keys(percents).length > 0, () => scrollTo(area.current));

  return (
    <View ref={area}>
      <Field
        label="Upload Main Image"
        mandatory
        info="This is the first image potential customers see when viewing this portfolio."
        error={error}
      >
        <Tile
          label="Main image"
          picture={main.picture}
          percent={percents[main.key]}
          onPress={() => pick('main')}
          style={styles.main}
        >
          <PlusIcon width={40} height={40} opacity={0.5} />
        </Tile>
      </Field>
      {hasSubImages(category) && (
        <Field
          label="Upload Sub-Images"
          info="Please upload images from different angles to enhance the main image in your portfolio."
        >
          <View style={styles.subs}>
            {Array.from({ length: MOST_SUBS }, (_, place) => {
              const slot = subs.at(place);
              return (
                <View key={slot?.key ?? `free ${place}`} style={styles.sub}>
                  <Tile
                    label={`${captionOf(place)}, sub-image ${place + 1}`}
                    picture={slot?.picture}
                    percent={slot && percents[slot.key]}
                    onPress={() => pick(slot?.key)}
                    style={styles.subTile}
                  >
                    <Hint place={place} />
                  </Tile>
                  {slot && (
                    <IconButton
                      label={`Options of sub-image ${place + 1}`}
                      onPress={() => showSheet(OPTIONS_SHEET, slot)}
                      style={styles.options}
                    >
                      <ThreeDotsIcon width={16} height={16} filledColor={colors.black} />
                    </IconButton>
                  )}
                </View>
              );
            })}
          </View>
        </Field>
      )}
      <Menu<{ target: Target }>
        id={PICK_SHEET}
        entries={({ target }) => [
          { label: 'Open Camera', onPress: () => can.openCamera(target) },
          { label: 'Pick From Gallery', staysOpen: true, onPress: () => can.selectFile(target) },
        ]}
      />
      <Menu<Slot>
        id={OPTIONS_SHEET}
        entries={(slot) => [
          { label: 'Remove Image', Icon: BinIcon, onPress: () => can.removeImage(slot) },
          { label: 'Mark As Main', Icon: DefaultIcon, onPress: () => can.markAsMainImage(slot) },
          slot.picture?.file && {
            label: 'Crop Image',
            Icon: CropperIcon,
            onPress: () => can.cropSubImage(slot),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  main: { width: '100%', height: 250 },
  subs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  sub: { width: '31.5%' },
  subTile: { height: 110 },
  options: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px #00000040',
  },
});
