import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { refreshImageCounts, refreshSeller, refreshServiceData } from '@/core/refresh';
import { actions, getSeller, getServiceData, getState, useStore } from '@/core/store';

/** Everything that says how complete the categories are comes along, where nobody has asked for it yet. */
async function loadCategories() {
  const [categories] = await Promise.all([
    ApiCall.getAllServiceCategories(),
    refreshSeller(),
    getServiceData() ?? refreshServiceData(),
    getState().sellerImagesCount ?? refreshImageCounts(),
  ]);
  return getSeller() && rowsOf(categories);
}

async function loadReviews() {
  const seller = getSeller() ?? (await refreshSeller());
  return seller && rowsOf(await ApiCall.getAverageReviews(seller.seller_id));
}

export function usePortfolio() {
  const asked = useStore((state) => state.reloadPortfolio);
  const list = useLoad(loadCategories, { reload: [asked, () => actions.reloadPortfolio(false)] });
  const tags = useLoad(async () => rowsOf(await ApiCall.getAllTags()));
  const reviews = useLoad(loadReviews);
  return { list, tags: tags.data ?? [], reviews: reviews.data ?? [] };
}
