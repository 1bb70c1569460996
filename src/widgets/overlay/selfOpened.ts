/** Dialogs that open by themselves. Of several that wait the first one in this list comes first. */
const order = [
  'appUpdate',
  'offerSent',
  'quiz',
  'payoutAccountMissing',
  'accountRestricted',
  'payoutReset',
  'minimumAmounts',
  'platformAgreement',
  'pendingPayment',
  'productTour',
  'quietOrders',
  'notificationsOff',
  'appReview',
] as const;

export type SelfOpened = (typeof order)[number];

export const placeOf = (dialog: SelfOpened) => order.indexOf(dialog);
