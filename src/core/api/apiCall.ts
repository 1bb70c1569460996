import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { readAs } from '@/core/records';

import { Api } from './api';
import { requestOf, type Operation, type Response } from './operation';
import { operations } from './operations';

type Operations = typeof operations;
type OperationName = keyof Operations;
type Call<O> =
  O extends Operation<infer Args, infer Body>
    ? (...args: Args) => Promise<Response<Body> | undefined>
    : never;

async function call(operation: Operation, args: unknown[]) {
  try {
    const { address, body } = requestOf(operation, args);
    const options = { fromPublic: operation.base === 'public', keepsSession: operation.keepsSession };
    const response =
      operation.verb === 'GET'
        ? await Api.get(address, options)
        : await Api[operation.verb === 'PUT' ? 'put' : 'post'](address, body, options);
    if (operation.reply && response) readAs(operation.reply, response.data);
    return response;
  } catch (error) {
    ShowMessage.message(COMMON_FAILURE);
    ShowMessage.consoleError(error);
    return undefined;
  }
}

/** One function for each server operation. It never throws: it gives the reply, or nothing when none came. */
export const ApiCall = Object.fromEntries(
  Object.entries(operations).map(([name, operation]) => [
    name,
    (...args: unknown[]) => call(operation as Operation, args),
  ]),
) as { [Name in OperationName]: Call<Operations[Name]> };
