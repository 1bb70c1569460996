import { accountOperations } from './account';
import type { Handlers, OperationName } from './call';
import { conversationOperations } from './conversation';
import { orderOperations } from './orders';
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
  ...uploadOperations,
};
