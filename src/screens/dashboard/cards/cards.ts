import type { ComponentType } from 'react';

import { openSupport, profilePage } from '@/core/helpers';
import { open } from '@/core/navigation';
import { actions, getSeller } from '@/core/store';
import {
  ActiveLeadsDashboardIcon,
  CompletedDashboardIcon,
  FollowersDashboardIcon,
  PortfolioDashboardIcon,
  ProfileViewDashboardIcon,
  ProgressMeterDashboardIcon,
  QuotedDashboardIcon,
  ReviewsDashboardIcon,
  SalesDashboardIcon,
  SavedArtworkDashboardIcon,
  SupportIcon,
  TransactionDashboardIcon,
  type IconProps,
} from '@/icons';

import type { DashboardData } from '../useDashboard';

import { figures, soldArtworks, type Facts } from './figures';

export interface DashboardCard {
  id: keyof typeof figures | 'Support';
  label: string;
  /** Drawn small above the label. */
  subLabel?: string;
  icon: ComponentType<IconProps>;
  iconSize: readonly [width: number, height: number];
  /** What brings its figure. */
  load: keyof DashboardData['loads'];
  onPress: () => void;
}

type Group = 'AllActiveLeads' | 'Quoted' | 'Completed';

const showOrders = (group: Group) => () => {
  actions.setDisplayType(group);
  open('Order');
};

function viewProfile() {
  const seller = getSeller();
  if (seller) open('WebViewScreen', { link: profilePage(seller.seller_id), title: 'Your Profile' });
}

const cards: DashboardCard[] = [
  {
    id: 'AllActiveLeads',
    label: 'Active Leads',
    icon: ActiveLeadsDashboardIcon,
    iconSize: [28, 28],
    load: 'counts',
    onPress: showOrders('AllActiveLeads'),
  },
  {
    id: 'Quoted',
    label: 'Quoted',
    icon: QuotedDashboardIcon,
    iconSize: [24, 28],
    load: 'counts',
    onPress: showOrders('Quoted'),
  },
  {
    id: 'Completed',
    label: 'Completed Jobs',
    icon: CompletedDashboardIcon,
    iconSize: [28, 28],
    load: 'counts',
    onPress: showOrders('Completed'),
  },
  {
    id: 'Sales',
    label: 'Sales',
    icon: SalesDashboardIcon,
    iconSize: [30, 30],
    load: 'service',
    onPress: () => open('Sales'),
  },
  {
    id: 'Profile',
    label: 'Profile Views',
    icon: ProfileViewDashboardIcon,
    iconSize: [33, 26],
    load: 'views',
    onPress: viewProfile,
  },
  {
    id: 'Transactions',
    label: 'Total Earnings',
    icon: TransactionDashboardIcon,
    iconSize: [32, 24],
    load: 'earnings',
    onPress: () => open('Transactions'),
  },
  {
    id: 'Reviews',
    label: 'Rating',
    icon: ReviewsDashboardIcon,
    iconSize: [28, 28],
    load: 'rating',
    onPress: () => open('Reviews'),
  },
  {
    id: 'Followers',
    label: 'Profile',
    subLabel: 'Favourites',
    icon: FollowersDashboardIcon,
    iconSize: [33, 26],
    load: 'counts',
    onPress: () => open('Followers'),
  },
  {
    id: 'SavedArts',
    label: 'Artwork',
    subLabel: 'Favourites',
    icon: SavedArtworkDashboardIcon,
    iconSize: [33, 26],
    load: 'counts',
    onPress: () => open('SavedArts'),
  },
  {
    id: 'Portfolio',
    label: 'Portfolio',
    icon: PortfolioDashboardIcon,
    iconSize: [33, 25],
    load: 'service',
    onPress: () => open('Portfolio'),
  },
];

const progress: DashboardCard = {
  id: 'ProgressMeter',
  label: 'Profile Completed',
  icon: ProgressMeterDashboardIcon,
  iconSize: [31, 26],
  load: 'seller',
  onPress: () => actions.showProgressModal(true),
};

const support: DashboardCard = {
  id: 'Support',
  label: 'Support',
  icon: SupportIcon,
  iconSize: [29, 28],
  load: 'seller',
  onPress: openSupport,
};

/** Those from here on move on when there are sales. */
export const salesPlace = cards.findIndex(({ id }) => id === 'Sales');

/** Sales show once there are any; whoever has completed the profile finds the support in its place. */
export function cardsFor({ seller, service }: Facts) {
  const shown = cards.filter(({ id }) => id !== 'Sales' || soldArtworks(service) > 0);
  return [...shown, seller?.progress_meter === 100 ? support : progress];
}
