/*
 * Lists the seller's artworks that clients have saved, each with the number of saves. Pressing the
 * artwork opens its page, while pressing the count puts the artwork into state, which mounts the
 * dialog with its savers. Closing the dialog clears that state and unmounts it again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { openArtPage } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import type { SavedArtwork } from '@/core/records';
import { knownSeller } from '@/core/refresh';
import { layoutStyles } from '@/core/theme';
import { ListScreen, Pressable } from '@/widgets';

import { ColumnLabels } from './ColumnLabels';
import { Placeholder } from './Placeholder';
import { row } from './row';
import { SavedArtsFollowersModal } from './SavedArtsFollowersModal';
import { SavesChip } from './SavesChip';
import { Thumbnail } from './Thumbnail';

/**
 * Goes into the analytics events of both the list and the dialog, so that they name the same page.
 */
const PATH = '/dashboard';

/**
 * The seller has to be known first, because the request carries the seller's id. Without a seller
 * nothing is requested or reported, and the result is undefined, the same as for a reply without
 * rows.
 */
async function fetchSaved() {
  const seller = await knownSeller();
  if (!seller) return undefined;
  const { seller_id, first_name, email } = seller;
  const reply = await ApiCall.getSaveArtAndFollowers({ type: 'image', seller_id });
  MixPanelTrack.savedArtList(seller_id, first_name, email, PATH);
  return rowsOf(reply) as SavedArtwork[] | undefined;
}

/** The artworks that clients have saved. */
export function SavedArts() {
  const saved = useLoad(fetchSaved);
  // The artwork whose savers are shown, or undefined while the dialog is closed. The whole record
  // is kept, as the dialog takes its title and picture from it and needn't load them.
  const [shown, setShown] = useState<SavedArtwork>();

  return (
    <>
      <ListScreen
        {...saved}
        refresh={undefined}
        idOf={({ image_id }) => image_id}
        render={(artwork) => {
          // The fields are renamed to the names that the art page expects. The record itself stays
          // whole for the chip, which hands it to the dialog.
          const { image_id: id, seller_id, art_name: title, image_link, total_count } = artwork;
          return (
            <View style={row}>
              <Pressable
                accessibilityRole="link"
                onPress={() => openArtPage({ id, seller_id, title })}
                style={styles.artwork}
              >
                <Thumbnail link={image_link} />
                <Text numberOfLines={1} style={styles.title}>
                  {title}
                </Text>
              </Pressable>
              <SavesChip count={total_count} onPress={() => setShown(artwork)} />
            </View>
          );
        }}
        header={<ColumnLabels left="Saves" right="Saves Count" />}
        placeholder={<Placeholder of="artworks" />}
        empty="No data to preview"
      />
      {shown && (
        <SavedArtsFollowersModal
          id={shown.image_id}
          seller_id={shown.seller_id}
          title={shown.art_name}
          image_link={shown.image_link}
          path={PATH}
          onClose={() => setShown(undefined)}
        />
      )}
    </>
  );
}

/**
 * The artwork takes all the width that the chip leaves, and the title takes what the thumbnail
 * leaves, so a long title is cut at one line and the chip stays in view.
 */
const styles = StyleSheet.create({
  artwork: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...layoutStyles.regularTxtSmall, flex: 1 },
});
