/*
 * Shows a dialog with the clients who saved one artwork, below the artwork's picture and title.
 * The outer component sets up the overlay, and the inner one loads the savers and draws the card.
 * The caller passes in what the head shows, so just the savers are requested. The caller also owns
 * the open state: both the close button and the link to the art page end in its callback.
 */
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { openArtPage } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import type { ServerText } from '@/core/records';
import { knownSeller } from '@/core/refresh';
import { layoutStyles, modalStyles } from '@/core/theme';
import { ExternalLinkIcon } from '@/icons';
import { CloseButton, FadeIn, ListScreen, Pressable } from '@/widgets';
import { Overlay } from '@/widgets/overlay';

import { Client } from './Client';
import { ColumnLabels } from './ColumnLabels';
import { numbered } from './numbered';
import { Placeholder } from './Placeholder';
import { Thumbnail } from './Thumbnail';

interface Props {
  id: number;
  seller_id: number;
  title: ServerText | undefined;
  image_link: ServerText | undefined;
  /** The page from which it was opened, for the reports. */
  path: string;
  onClose: () => void;
}

/** The clients who saved an artwork. It exists only while it is open. */
export const SavedArtsFollowersModal = (props: Props) => (
  <Overlay visible onClose={props.onClose} dims>
    <Savers {...props} />
  </Overlay>
);

/**
 * Separate from the overlay, so that loading belongs to the content: it begins when the dialog's
 * content is mounted, and each opening starts afresh.
 */
function Savers({ id, seller_id, title, image_link, path, onClose }: Props) {
  const savers = useLoad(async () => {
    // The request needs the artwork's id alone, so it needn't wait for the seller as the list of
    // saved artworks does. The seller is there for the analytics event, whose fields stay
    // undefined without one.
    const [reply, seller] = await Promise.all([ApiCall.getImageSaveList({ image_id: id }), knownSeller()]);
    MixPanelTrack.likesList(seller?.seller_id, seller?.first_name, seller?.email, id, path);
    // The number given to each row here is what the list below uses as its id. A reply without
    // rows stays undefined instead of becoming an empty list.
    return numbered(rowsOf(reply));
  });

  // Closes the dialog as well; otherwise it would stay open in the screen that it was opened from.
  function openPage() {
    openArtPage({ id, seller_id, title });
    onClose();
  }

  return (
    <FadeIn style={modalStyles.centeredView}>
      <View
        role="dialog"
        aria-modal
        accessibilityLabel="Saved by"
        style={[modalStyles.modalView, styles.card]}
      >
        <CloseButton onPress={onClose} />
        <ListScreen
          {...savers}
          refresh={undefined}
          idOf={({ place }) => place}
          render={(client) => <Client {...client} />}
          header={
            <>
              <View style={styles.head}>
                <Thumbnail link={image_link} />
                <Pressable accessibilityRole="link" onPress={openPage} style={styles.link}>
                  <Text numberOfLines={1} style={styles.title}>
                    {title}
                  </Text>
                  <ExternalLinkIcon width={20} height={20} />
                </Pressable>
              </View>
              <ColumnLabels left="Followers Name" right="Followed on" />
            </>
          }
          placeholder={<Placeholder of="clients" rows={4} hasHead />}
          empty="No data to preview"
        />
      </View>
    </FadeIn>
  );
}

/**
 * The card drops its side padding because the head, the labels and the rows each bring their own
 * 5%, which lets the dividing lines run from edge to edge. The fixed share of the height gives the
 * list room to scroll in.
 */
const styles = StyleSheet.create({
  card: { height: '70%', paddingTop: 0, paddingBottom: 10, paddingHorizontal: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: '5%' },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...layoutStyles.regularTxtSmall, ...layoutStyles.semiBoldTxt, flexShrink: 1 },
});
