import type { ComponentType } from 'react';

import type { SellerDetails } from '@/core/records';
import * as Icons from '@/icons';

import { learnsToSell } from '../rules';

import type { Destination } from './handleNavigationUrl';

/** Rows that open others in place. */
export type Group = 'tools' | 'resource';
export type EntryId = Destination | Group | 'logout';

interface MenuEntry {
  id: EntryId;
  title: string;
  icon: ComponentType<Icons.IconProps>;
  /** As wide and high as the icon is drawn. */
  size: [width: number, height: number];
}

const entry = (
  id: EntryId,
  title: string,
  icon: MenuEntry['icon'],
  ...size: MenuEntry['size']
): MenuEntry => ({ id, title, icon, size });

export const routes = [
  entry('Reviews', 'Reviews', Icons.ReviewIcon, 23.25, 22),
  entry('Transactions', 'Transactions', Icons.TransactionsIcon, 23.649, 17.744),
  entry('tools', 'Tools', Icons.ToolsIcon, 26, 26),
  entry('resource', 'Resource Center', Icons.ResourceCenterIcon, 22, 22),
  entry('support', 'Support', Icons.SupportIcon, 26, 25),
  entry('feedback', 'Feedback', Icons.FeedbackIcon, 23.334, 23.334),
  entry('FollowUs', 'Follow Us On', Icons.FollowUsIcon, 23, 15),
  entry('Settings', 'Settings', Icons.SettingsIcon, 20, 20.005),
  entry('Membership', 'Manage Membership', Icons.MembershipIcon, 22, 22),
  entry('terms', 'Terms & Conditions', Icons.TermsIcon, 26, 25),
  entry('privacy', 'Privacy Policy', Icons.PrivacyIcon, 26, 25),
  entry('logout', 'Log Out', Icons.LogOutIcon, 16.587, 17.25),
];

const toolsRoutes = [
  entry('Stallwick', 'Stallwick', Icons.LinkvaleIcon, 26, 26),
  entry('PricingCalculator', 'Mural Pricing Calculator (BETA)', Icons.PricingCalculatorIcon, 26, 26),
];

const resourceCenterRoutes = [
  entry('new', "What's New", Icons.WhatsNewIcon, 22, 20),
  entry('started', 'Get Started', Icons.GetStartedIcon, 18, 21.525),
];

const sellingRoutes = [
  entry('HowItWorks', 'How it works', Icons.HowItWorksIcon, 25.137, 24.211),
  entry('FAQ', 'FAQs', Icons.FAQIcon, 27.625, 22),
];

export const groupsFor = (seller: SellerDetails | undefined): Record<Group, MenuEntry[]> => ({
  tools: toolsRoutes,
  resource: [...resourceCenterRoutes, ...(learnsToSell(seller) ? sellingRoutes : [])],
});
