import { StyleSheet, Text, View } from 'react-native';

import { useLoadSteps, type StepsRun } from '@/core/hooks';
import type { PortfolioDetailsParams } from '@/core/records';
import { knownSeller } from '@/core/refresh';
import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { postPicture } from '@/domain/artworks';
import { EmptyState, NotThere, ScrollPage } from '@/widgets';

import { Carousel, useTop } from '../Carousel';
import { CustomerPreview } from '../PortfolioDetails/CustomerPreview';

import { Disconnect } from './Disconnect';
import { fetchPosts, type Facts } from './fetchPosts';

async function loadPosts(run: StepsRun<Facts>) {
  const seller = await knownSeller();
  if (!seller) return 'failed';
  if (seller.insta_user_id != null) return fetchPosts(seller.seller_id, run);
  run.tell({ posts: [] });
  return 'empty';
}

/** The posts of the account that the seller has connected. They can only be looked at. */
export function InstagramPosts({ id: category, reviewList }: PortfolioDetailsParams) {
  const { data, ...load } = useLoadSteps(loadPosts);
  const userName = useSeller((seller) => seller?.user_profile_name);
  const pictures = (data.posts ?? []).map((post, id) => ({
    id,
    picture: postPicture(post),
    title: post.caption,
  }));
  // A search shows the titles of artworks, which posts don't have.
  const untitled = pictures.map((post) => ({ ...post, title: undefined }));
  const [top, moveTo] = useTop(pictures.map(({ id }) => id));

  if (!data.posts) return <NotThere {...load} />;
  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <CustomerPreview pictures={untitled} reviews={reviewList} category={category} />
      {pictures.length ? (
        <>
          <View style={styles.panel}>
            <View style={styles.texts}>
              {!!pictures[top].title && (
                <Text numberOfLines={2} style={layoutStyles.regularTxtSmall}>
                  {pictures[top].title}
                </Text>
              )}
              {!!userName && (
                <Text style={layoutStyles.regularTxtExtraSmall}>
                  <Text style={layoutStyles.semiBoldTxt}>Instagram Username:</Text> {userName}
                </Text>
              )}
            </View>
            <Disconnect />
          </View>
          <Carousel pictures={pictures} top={top} onTop={moveTo} />
        </>
      ) : (
        <EmptyState title="No Items in Instagram" />
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 30 },
  panel: { flexDirection: 'row', gap: 12, minHeight: 90, paddingHorizontal: '5%', paddingTop: 16 },
  texts: { flex: 1, gap: 4 },
});
