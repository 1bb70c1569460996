import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useRecords } from '@/core/hooks';
import { open as openScreen } from '@/core/navigation';
import type { PortfolioDetailsParams, PortfolioImage } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { artworkPicture } from '@/domain/artworks';
import { CategoryId } from '@/domain/categories';
import { BusyButton, NotThere, ScrollPage } from '@/widgets';

import { Carousel, useTop } from '../Carousel';
import { ArtworkEditor } from '../editor';
import { AddPhotographPortfolio } from '../photographs';
import { ownSubCategories } from '../rules';
import { useTags } from '../useTags';

import { Actions } from './Actions';
import { Chips } from './Chips';
import { CustomerPreview } from './CustomerPreview';
import { NoArtworks } from './NoArtworks';
import { Panel } from './Panel';
import {
  hasSubCategories,
  keptArtworks,
  noticeOf,
  shownArtworks,
  subCategoryChips,
  tagChips,
  type Filter,
} from './rules';
import { useArtworks } from './useArtworks';
import { useLateArtwork } from './useLateArtwork';
import { useWhenSaved } from './useWhenSaved';

/** What is open over the page: the editor, for one of the artworks or a new one, or the photographs. */
type Open = { artwork?: PortfolioImage; given?: string } | 'photographs';

/** The artworks of one category. */
export function CategoryPage({ id, category_name, ...params }: PortfolioDetailsParams) {
  const { artworks, ...load } = useArtworks(id);
  const records = useRecords('seller', 'serviceData');
  const seller = useSeller();
  const own = ownSubCategories(
    seller,
    useStore((state) => state.allSubCategoriesList),
    id,
  );
  const allTags = useTags(params.allTags);
  const { tags } = allTags;
  const [filter, setFilter] = useState<Filter>({});
  const [open, setOpen] = useState<Open | undefined>(
    params.imgUploadLink ? { given: params.imgUploadLink } : undefined,
  );

  // An open editor asks by itself.
  useLateArtwork(id, open ? undefined : load.all);

  const kept = keptArtworks(artworks ?? [], id, own);
  const subCategories = subCategoryChips(kept, own);
  const kinds = tagChips(kept, tags, filter.subCategory);
  const hasRow = hasSubCategories(id) && kept.length > 0;
  // What was chosen in a row goes with it: nobody could choose anything else then.
  const choice = {
    subCategory: hasRow ? filter.subCategory : undefined,
    tag: kinds.length ? filter.tag : undefined,
  };
  if (artworks && (choice.subCategory !== filter.subCategory || choice.tag !== filter.tag)) setFilter(choice);
  const shown = shownArtworks(kept, filter);
  const [top, moveTo] = useTop(shown.map((artwork) => artwork.id));
  const onTop: PortfolioImage | undefined = shown[top];
  const whenSaved = useWhenSaved(onTop?.id);

  if (!artworks) return <NotThere {...load} />;
  if (hasSubCategories(id) && records.state !== 'there') return <NotThere {...records} />;

  function choose(chosen: Filter) {
    setFilter(chosen);
    moveTo(0);
  }

  const pictures = shown.map((its) => ({
    id: its.id,
    picture: artworkPicture(its.image_link),
    title: its.image_title,
  }));
  const notice = noticeOf(id, shown.length, seller);
  const close = () => setOpen(undefined);
  const add = () => setOpen(id === CategoryId.photography ? 'photographs' : {});
  const edit = () => whenSaved(() => setOpen({ artwork: onTop }));

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <CustomerPreview pictures={pictures} reviews={params.reviewList} category={id} />
      {notice && <Text style={styles.notice}>{notice}</Text>}
      {hasRow && (
        <Chips
          label="Sub categories"
          chips={subCategories.map((its) => ({ id: its.id, name: its.sub_category_name }))}
          chosen={filter.subCategory}
          onChoose={(subCategory) => choose({ subCategory })}
        />
      )}
      {kinds.length > 0 && (
        <Chips
          inner
          label="Sub category types"
          chips={kinds.map((its) => ({ id: its.tag_id, name: its.tag_name }))}
          chosen={filter.tag}
          onChoose={(tag) => choose({ ...filter, tag })}
        />
      )}
      {load.isCut && (
        <View style={styles.cut}>
          <Text style={layoutStyles.regularTxtSmall}>The rest could not be loaded.</Text>
          <BusyButton label="Try again" variant="btnSecondary" onPress={() => void load.reload()} />
        </View>
      )}
      {onTop ? (
        <>
          <Panel artwork={onTop} onEdit={edit}>
            <Actions
              key={onTop.id}
              artwork={onTop}
              onSort={
                filter.subCategory === undefined && load.all
                  ? () => openScreen('PortfolioItem', { portfolioItemList: shown, title: category_name })
                  : undefined
              }
              onEdit={edit}
              onDeleted={load.remove}
            />
          </Panel>
          <Carousel pictures={pictures} top={top} onTop={moveTo} onAdd={add} />
        </>
      ) : (
        <NoArtworks onAdd={add} />
      )}
      {open === 'photographs' && (
        <AddPhotographPortfolio subCategories={own} tags={tags} artworks={load.all} onClose={close} />
      )}
      {typeof open === 'object' && (
        <ArtworkEditor
          given=""
          {...open}
          category={id}
          categories={params.categoryList}
          tags={allTags}
          onClose={close}
        />
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  notice: {
    ...layoutStyles.regularTxtExtraSmall,
    marginHorizontal: '5%',
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.lightOrange,
    overflow: 'hidden',
  },
  cut: { alignItems: 'center', paddingTop: 12 },
});
