import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';
import { getSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import type { PickedFile } from '@/device/pickedFile';
import { PlusIcon } from '@/icons';
import { BusyButton, IconButton } from '@/widgets';
import { Menu, showSheet } from '@/widgets/sheet';

import { Photograph, type Outcome } from './Photograph';
import { nextNumber, titleOf, type Genre } from './rules';
import { trackUpload } from './trackUpload';
import { remember } from './underWay';
import { usePicking } from './usePicking';

interface Props {
  genre: Genre;
  /** Those that were there before. */
  photographs: PortfolioImage[];
  onContinue: () => Promise<void>;
  onCancel: () => void;
}

interface Chosen {
  id: number;
  file: PickedFile;
  title: string;
  outcome?: Outcome;
}

const SHEET = 'portfolio_actionsheet';
let lastId = 0;
// Apart from the component: the compiler passes over one that counts by itself.
const nextId = () => ++lastId;

/** Each photograph is sent as soon as it is chosen, and keeps its place from then on. */
export function PhotographyUpload({ genre, photographs, onContinue, onCancel }: Props) {
  const { width } = useWindowDimensions();
  const size = { width: width / 2.55, height: width / 2.55 + 20 };
  const [chosen, setChosen] = useState<Chosen[]>([]);
  const [send, isGoingOn] = useSend('photographs');

  const picking = usePicking(SHEET, async (files) => {
    for (const file of files) trackUpload(file, 'select');
    const first = await nextNumber(photographs.length, files.length);
    const added = files.map((file, index) => ({
      id: nextId(),
      file,
      title: titleOf(genre, getSeller()?.first_name, first + index),
    }));
    // All at once, before the first goes out: alone it would wait for that and arrive last, and clients see the first four.
    await remember(added.map(({ title }) => title));
    setChosen((now) => [...now, ...added]);
  });

  const isBusy = chosen.some(({ outcome }) => !outcome);
  const hasFailed = chosen.some(({ outcome }) => outcome === 'failed');
  const hasAny = chosen.some(({ outcome }) => outcome === 'stored');

  const goOn = () =>
    send(async () => {
      if (hasFailed) {
        return ShowMessage.message('Some images were not uploaded. Please try them again or remove them.');
      }
      if (hasAny) ShowMessage.message('Photography Images Added Successfully');
      await onContinue();
    });

  return (
    <View style={styles.content}>
      <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
        {genre.subCategory.sub_category_name + (genre.tag ? `   >   ${genre.tag.tag_name}` : '')}
      </Text>
      <Text style={layoutStyles.regularTxtExtraSmall}>Please Upload Minimum of 4 Images</Text>
      <View style={styles.tiles}>
        <IconButton label="Add images" onPress={() => showSheet(SHEET)} style={[styles.add, size]}>
          <PlusIcon width={34} height={34} />
        </IconButton>
        {chosen.map(({ id, file, title, outcome }) => (
          <Photograph
            key={id}
            id={id}
            file={file}
            title={title}
            genre={genre}
            known={photographs}
            size={size}
            outcome={outcome}
            onOutcome={(next) =>
              setChosen((now) => now.map((each) => (each.id === id ? { ...each, outcome: next } : each)))
            }
            onRemoved={() => setChosen((now) => now.filter((each) => each.id !== id))}
          />
        ))}
      </View>
      <View style={styles.answers}>
        {!hasAny && (
          <BusyButton
            label="Cancel"
            variant="btnSecondary"
            disabled={isBusy || isGoingOn}
            onPress={onCancel}
            style={styles.answer}
          />
        )}
        <BusyButton
          label="Continue"
          disabled={isBusy}
          busy={isGoingOn}
          onPress={() => void goOn()}
          style={styles.answer}
        />
      </View>
      <Menu
        id={SHEET}
        entries={() => [
          { label: 'Open Camera', onPress: picking.openCamera },
          { label: 'Pick From Gallery', staysOpen: true, onPress: picking.selectFile },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingVertical: 16, paddingHorizontal: '3%' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.bgPrimary,
  },
  answers: { flexDirection: 'row', gap: 12, marginTop: 10 },
  answer: { flex: 1 },
});
