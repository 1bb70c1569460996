import { accountOperations } from './account';
import type { Handlers, OperationName } from './call';
import { callOperations } from './calls';
import { completionOperations } from './completion';
import { conversationOperations } from './conversation';
import { dashboardOperations } from './dashboard';
import { documentOperations } from './documents';
import { jobOperations } from './jobs';
import { membershipOperations } from './membership';
import { offerOperations } from './offers';
import { offPlatformOperations } from './offPlatform';
import { orderOperations } from './orders';
import { paymentOperations } from './payments';
import { payoutAccountOperations } from './payoutAccount';
import { portfolioOperations } from './portfolio';
import { profileOperations } from './profile';
import { registrationOperations } from './registration';
import { settingsOperations } from './settings';
import { signInOperations } from './signIn';
import { toolOperations } from './tools';
import { uploadOperations } from './uploads';

/** Those that a visitor may use, too. */
const withoutSignIn: Handlers = { ...signInOperations, ...registrationOperations };

export const isOpen = (name: OperationName) => name in withoutSignIn;

export const handlers: Handlers = {
  ...withoutSignIn,
  ...accountOperations,
  ...dashboardOperations,
  ...orderOperations,
  ...conversationOperations,
  ...offPlatformOperations,
  ...offerOperations,
  ...documentOperations,
  ...paymentOperations,
  ...payoutAccountOperations,
  ...membershipOperations,
  ...jobOperations,
  ...callOperations,
  ...completionOperations,
  ...profileOperations,
  ...portfolioOperations,
  ...settingsOperations,
  ...toolOperations,
  ...uploadOperations,
};
