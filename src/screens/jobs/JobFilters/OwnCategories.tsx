/*
 * Lists as checkboxes those categories of the marketplace in which the seller works. The ids come
 * from the seller in the store, the names from the loaded categories and the choice from the
 * parent, which also gets each press.
 */
import type { LoadState } from '@/core/hooks';
import type { ServiceCategory } from '@/core/records';
import { useSeller } from '@/core/store';
import { plainText } from '@/domain/project';
import { NotThere } from '@/widgets';

import { ownCategories } from '../filter';

import { FilterRow } from './FilterRow';

/** All of the marketplace. */
export interface Categories {
  data: ServiceCategory[] | undefined;
  state: LoadState;
  reload: () => unknown;
}

interface Props {
  categories: Categories;
  chosen: string[];
  onPress: (id: string) => void;
}

/** Those in which the seller works. */
export function OwnCategories({ categories, chosen, onPress }: Props) {
  const own = ownCategories(useSeller());
  // An empty array counts as loaded and gives no rows; only missing data leads here.
  if (!categories.data)
    return <NotThere {...categories} failed="The categories could not be loaded." picture={null} />;
  // Ids become strings before they are compared, since includes is strict: 7 would not match '7'.
  return categories.data
    .map(({ category_id, category_name }) => ({ id: String(category_id), name: plainText(category_name) }))
    .filter(({ id }) => own.includes(id))
    .map(({ id, name }) => (
      <FilterRow
        key={id}
        label={name}
        role="checkbox"
        isChosen={chosen.includes(id)}
        onPress={() => onPress(id)}
      />
    ));
}
