import { accountEvents } from './account';
import { jobsEvents } from './jobs';
import { linkPageEvents } from './linkPage';
import { membershipEvents } from './membership';
import { ordersEvents } from './orders';
import { paymentsEvents } from './payments';
import { profileEvents } from './profile';

export const events = {
  ...ordersEvents,
  ...paymentsEvents,
  ...jobsEvents,
  ...profileEvents,
  ...linkPageEvents,
  ...membershipEvents,
  ...accountEvents,
};
