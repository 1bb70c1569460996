import { configureStore, type Middleware } from '@reduxjs/toolkit';

import { report } from '@/device/sandbox';

import { actionTable } from './actions';
import { initialState, type ListState } from './state';

interface Action {
  type: string;
  payload?: unknown;
}

/** Puts every field but the build's own back to its default, as each session begins. */
export const RESET = 'RESET_STORE';

const fieldsOf = new Map(Object.values(actionTable).map(({ type, fields }) => [type, fields]));

export function list(state: ListState = initialState, { type, payload }: Action): ListState {
  if (type === RESET) return { ...initialState, testMode: state.testMode };
  const fields = fieldsOf.get(type);
  if (!fields) return state;
  if ('payload' in fields) return { ...state, [fields.payload]: payload };
  const members = payload as Record<string, unknown>;
  const changes = Object.entries(fields).map(([member, field]) => [field, members[member]]);
  return { ...state, ...Object.fromEntries(changes) };
}

const tellSandbox: Middleware = () => (next) => (action) => {
  const { type, payload } = action as Action;
  report({ kind: 'action', type, payload });
  return next(action);
};

export const store = configureStore({
  reducer: { list },
  devTools: false,
  // Records come from the server as plain data; walking them at each dispatch would only cost time.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(tellSandbox),
});

export const getState = () => store.getState().list;

type Table = typeof actionTable;
type FieldsOf<Name extends keyof Table> = Table[Name]['fields'];
type Value<Field> = Field extends keyof ListState ? ListState[Field] : never;
type Callback<Fields> = Fields extends { payload: infer Field }
  ? (payload: Value<Field>) => void
  : (payload: { [Member in keyof Fields]: Value<Fields[Member]> }) => void;

/** One function for each change of the store: `actions.doLogIn(true)`. */
export const actions = Object.fromEntries(
  Object.entries(actionTable).map(([name, { type }]) => [
    name,
    (payload: unknown) => void store.dispatch({ type, payload }),
  ]),
) as { [Name in keyof Table]: Callback<FieldsOf<Name>> };
