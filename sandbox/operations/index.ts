import { accountOperations } from './account';
import type { Handlers, OperationName } from './call';
import { signInOperations } from './signIn';

/** Those that a visitor may use, too. */
const withoutSignIn: Handlers = { ...signInOperations };

export const isOpen = (name: OperationName) => name in withoutSignIn;

export const handlers: Handlers = { ...withoutSignIn, ...accountOperations };
