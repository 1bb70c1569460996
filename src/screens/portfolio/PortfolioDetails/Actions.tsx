import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiCall } from '@/core/api';
import { openArtPage } from '@/core/helpers';
import { useSend } from '@/core/hooks';
import type { PortfolioImage } from '@/core/records';
import { BinIcon, EyeIcon, HandIcon, PencilIcon } from '@/icons';
import { Question } from '@/widgets';

import { fetchArtworks } from '../fetchArtworks';
import { SavedArtsFollowersModal, SavesChip } from '../savers';

import { RoundButton } from './RoundButton';
import { useWhenSaved } from './useWhenSaved';

interface Props {
  artwork: PortfolioImage;
  /** Missing while only a part of the category is shown. */
  onSort?: () => void;
  onEdit: () => void;
  onDeleted: (id: number) => void;
}

/** What the seller can do with the artwork on top of the stack. Draw it anew for another one. */
export function Actions({ artwork, onSort, onEdit, onDeleted }: Props) {
  const { id, seller_id, image_title: title, image_link, imageCount } = artwork;
  const [open, setOpen] = useState<'delete' | 'savers'>();
  const [send, busy] = useSend(`deletion of artwork ${id}`);
  const whenSaved = useWhenSaved(id);
  const close = () => setOpen(undefined);

  const remove = () =>
    send(async (once) => {
      const isGone = await once({
        content: 'deleted',
        isRepeatable: true,
        write: () => ApiCall.deletePortfolioImageV2({ id, parent_id: id, parent_deleted: true }),
        hasArrived: async () => (await fetchArtworks(artwork.category_id))?.every((its) => its.id !== id),
      });
      // Something else may be open by now.
      setOpen((now) => (now === 'delete' ? undefined : now));
      if (isGone) onDeleted(id);
    });

  return (
    <>
      <View style={styles.row}>
        {onSort && <RoundButton label="Sort artworks" Icon={HandIcon} onPress={onSort} />}
        <RoundButton
          label="View as clients do"
          Icon={EyeIcon}
          onPress={() => openArtPage({ id, seller_id, title })}
        />
        <RoundButton label="Edit artwork" Icon={PencilIcon} onPress={onEdit} />
        <RoundButton
          label="Delete artwork"
          Icon={BinIcon}
          isRed
          onPress={() => whenSaved(() => setOpen('delete'))}
        />
      </View>
      <SavesChip count={imageCount} onPress={() => setOpen('savers')} />
      <Question
        visible={open === 'delete'}
        onClose={close}
        title="Delete Artwork"
        answers={[{ label: 'Cancel' }, { label: 'Yes', busy, onPress: () => void remove() }]}
      >
        Are you sure you would like to delete this artwork?
      </Question>
      {open === 'savers' && (
        <SavedArtsFollowersModal
          id={id}
          seller_id={seller_id}
          title={title}
          image_link={image_link}
          path="/art-work"
          onClose={close}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
