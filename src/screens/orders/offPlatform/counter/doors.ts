import { StyleSheet } from 'react-native';

import { buttonStyles } from '@/core/theme';

const styles = StyleSheet.create({
  inRow: { width: 132, minHeight: 36, marginVertical: 0, paddingHorizontal: 6 },
  inConversation: { width: 100, minHeight: 30, marginTop: 8, marginBottom: 0, paddingHorizontal: 4 },
  inConversationText: { ...buttonStyles.btntxtExtraSmall, fontSize: 12, lineHeight: 18 },
  inNotification: { width: 150, minHeight: 40, marginVertical: 6 },
});

/** Where the seller can answer for an order, and in what that differs. */
export const doors = {
  /** The list of quiet orders. */
  'topbar-modal': {
    /** How the reports call the place, and how those of its uploads do. */
    path: '/dashboard',
    filesPath: '/dashboard',
    /** The first answer can be given at any time. */
    isFirstFree: false,
    variant: 'btnPrimary',
    style: styles.inRow,
    textStyle: buttonStyles.btntxtExtraSmall,
  },
  'order-conversation': {
    path: '/order-inquiries',
    filesPath: '/order-inquiries',
    isFirstFree: true,
    variant: 'btnPrimary',
    style: styles.inConversation,
    textStyle: styles.inConversationText,
  },
  notifications: {
    path: '/notifications',
    filesPath: 'notifications',
    isFirstFree: false,
    variant: 'btn',
    style: styles.inNotification,
    textStyle: buttonStyles.btntxtSmallWhite,
  },
} as const;

export type Door = keyof typeof doors;
