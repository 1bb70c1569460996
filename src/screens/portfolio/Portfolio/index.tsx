import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { open, type StackParams } from '@/core/navigation';
import type { PortfolioParams, ServiceCategory } from '@/core/records';
import { useSeller, useServiceData, useStore } from '@/core/store';
import { EmptyState, ListScreen } from '@/widgets';

import { INSTAGRAM } from '../rules';

import { CategoryRow } from './CategoryRow';
import { lackOf, rowsOfPortfolio, wantedRow } from './rules';
import { usePortfolio } from './usePortfolio';

/** The art categories in which the seller shows work. */
export function Portfolio() {
  const { list, tags, reviews } = usePortfolio();
  const records = {
    seller: useSeller(),
    service: useServiceData(),
    subCategories: useStore((state) => state.allSubCategoriesList),
    counts: useStore((state) => state.sellerImagesCount),
  };
  const rows = list.data && rowsOfPortfolio(records.seller, list.data);

  const navigation = useNavigation<{ setParams: (params: PortfolioParams) => void }>();
  const params = useRoute<RouteProp<StackParams, 'Portfolio'>>().params ?? {};
  const isFocused = useIsFocused();

  useEffect(() => MixPanelTrack.portfolio(), []);

  function openRow({ category_id, category_name }: ServiceCategory) {
    const { imageLink = '' } = params;
    // Whoever comes back from there looks around.
    navigation.setParams({ navigateTo: undefined, category: undefined, imageLink: undefined });
    open('PortfolioDetails', {
      id: category_id,
      title: category_name,
      category_name,
      categoryList: list.data ?? [],
      allTags: tags,
      reviewList: reviews,
      imgUploadLink: imageLink,
      addNewPortfolio: imageLink !== '',
    });
  }

  const wanted = isFocused && rows ? wantedRow(params, rows) : undefined;
  const openWanted = useEffectEvent(() => wanted && openRow(wanted));
  useEffect(() => void openWanted(), [wanted?.category_id]);

  return (
    <ListScreen
      {...list}
      refresh={undefined}
      data={rows}
      idOf={({ category_id }) => category_id}
      render={(row) => (
        <CategoryRow
          {...row}
          isCounted={row !== INSTAGRAM}
          lack={row === INSTAGRAM ? undefined : lackOf(row.category_id, records)}
          onPress={() => openRow(row)}
        />
      )}
      empty={
        <EmptyState title="No Skills Selected" text="You haven't selected any skills from edit profile." />
      }
    />
  );
}
