import { useRoute, type RouteProp } from '@react-navigation/native';

import type { StackParams } from '@/core/navigation';

import { InstagramPosts } from '../instagram';
import { INSTAGRAM } from '../rules';

import { CategoryPage } from './CategoryPage';

/** Another category is another page. */
export function PortfolioDetails() {
  const { params } = useRoute<RouteProp<StackParams, 'PortfolioDetails'>>();
  if (params.id === INSTAGRAM.category_id) return <InstagramPosts {...params} />;
  return <CategoryPage key={params.id} {...params} />;
}
