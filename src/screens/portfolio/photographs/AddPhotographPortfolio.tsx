import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { useLoad } from '@/core/hooks';
import type { PortfolioImage, ServiceSubCategory, ServiceTag } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { CategoryId } from '@/domain/categories';
import { CentredText, NotThere, OverlayPage } from '@/widgets';

import { enterEditing } from '../changes';
import { fetchArtworks } from '../fetchArtworks';
import { FromProfile } from '../FromProfile';

import { PhotographyUpload } from './PhotographyUpload';
import { ownTags, type Genre } from './rules';
import { SubCategories } from './SubCategories';

interface Props {
  /** The seller's own, in their order. */
  subCategories: ServiceSubCategory[];
  tags: ServiceTag[];
  /** All photographs of the category, if they are known. */
  artworks: PortfolioImage[] | undefined;
  onClose: () => void;
}

export const AddPhotographPortfolio = (props: Props) => (
  <OverlayPage title="Add Photograph" onClose={props.onClose}>
    <Page {...props} />
  </OverlayPage>
);

/** Clients look for photographers by specialty, so photographs are added to each by itself. */
function Page({ subCategories, tags, artworks }: Props) {
  const seller = useSeller();
  const own = ownTags(seller, tags);
  const [counted, setCounted] = useState(artworks);
  /** How often they couldn't be counted anew: what was known before is too few then. */
  const [misses, setMisses] = useState(0);
  const load = useLoad(() => fetchArtworks(CategoryId.photography), { when: !counted, of: misses });
  const photographs = counted ?? load.data;
  const [genre, setGenre] = useState<Genre>();
  const [collapsed, setCollapsed] = useState<number[]>([]);
  const page = useRef<ScrollView>(null);

  useEffect(() => enterEditing(), []);

  function track(action: string, { subCategory, tag }: Genre) {
    const { seller_id, subscription_role, subscribed } = seller ?? {};
    MixPanelTrack.photographyPortfolio(
      seller_id,
      action,
      [subCategory],
      subCategory.id,
      tag ? [tag] : [],
      tag?.tag_id ?? null,
      subscription_role ?? '',
      subscribed ?? '',
    );
  }

  function show(next: Genre | undefined) {
    setGenre(next);
    page.current?.scrollTo({ y: 0, animated: true });
  }

  function choose(chosen: Genre) {
    track(chosen.tag ? 'Click on Tag' : 'Click on Sub Category', chosen);
    show(chosen);
  }

  /** Counts them anew before it goes back to the list. */
  async function goOn() {
    if (genre) track('Click On Continue', genre);
    const all = await fetchArtworks(CategoryId.photography);
    setCounted(all);
    if (!all) setMisses(misses + 1);
    show(undefined);
  }

  if (!photographs) return <NotThere {...load} />;
  return (
    <ScrollView
      ref={page}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      <Text style={layoutStyles.regularTxtSmall}>
        Upload your best samples from past work so customers can see your styles and types of work. Include a
        variety of images to appeal to more customers. You&apos;ll only be recommended for shoot types that
        you&apos;ve uploaded samples for.
      </Text>
      <Text style={layoutStyles.regularTxtSmall}>
        Please upload JPEGs, JPGs, or PNGs without watermarks. It&apos;s recommended that the images have a
        width of at least 800 pixels.
      </Text>
      {subCategories.length ? (
        <View style={styles.box}>
          <Text accessibilityRole="header" style={styles.boxTitle}>
            {genre ? 'Choose Images' : 'Select Sub Category & Upload Images'}
          </Text>
          {genre ? (
            <PhotographyUpload
              genre={genre}
              photographs={photographs}
              onContinue={goOn}
              onCancel={() => show(undefined)}
            />
          ) : (
            <SubCategories
              subCategories={subCategories}
              tags={own}
              photographs={photographs}
              collapsed={collapsed}
              onCollapse={setCollapsed}
              onChoose={choose}
            />
          )}
        </View>
      ) : (
        <CentredText style={[layoutStyles.regularTxt, layoutStyles.semiBoldTxt]}>
          <FromProfile what="a Speciality" /> to Upload Images
        </CentredText>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, paddingHorizontal: '5%', paddingTop: 18, paddingBottom: 40 },
  box: {
    marginTop: 6,
    borderWidth: 1,
    borderColor: colors.stormColor,
    borderRadius: 10,
    overflow: 'hidden',
  },
  boxTitle: {
    ...layoutStyles.regularTxtSmall,
    ...layoutStyles.semiBoldTxt,
    paddingVertical: 12,
    paddingHorizontal: 14,
    color: colors.white,
    backgroundColor: colors.primary,
  },
});
