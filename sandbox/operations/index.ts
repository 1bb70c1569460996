import { accountOperations } from './account';
import type { Handlers, OperationName } from './call';
import { conversationOperations } from './conversation';
import { documentOperations } from './documents';
import { offerOperations } from './offers';
import { orderOperations } from './orders';
import { paymentOperations } from './payments';
import { signInOperations } from './signIn';
import { uploadOperations } from './uploads';

/** Those that a visitor may use, too. */
const withoutSignIn: Handlers = { ...signInOperations };

export const isOpen = (name: OperationName) => name in withoutSignIn;

export const handlers: Handlers = {
  ...withoutSignIn,
  ...accountOperations,
  ...orderOperations,
  ...conversationOperations,
  ...offerOperations,
  ...documentOperations,
  ...paymentOperations,
  ...uploadOperations,
};
