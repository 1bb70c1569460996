import type { Amount, Flag, ServerDate } from './values';

/** What a field holds: makes it of what came. */
type Kind<Value> = (came: any) => Value;

const PLAIN_NUMBER = /^-?(0|[1-9]\d{0,14})(\.\d+)?$/;

/** Ids, counts, percentages and statuses: they may come as text, and nothing as the empty one. */
export const number: Kind<number> = (came) => {
  if (came === '') return null;
  return typeof came === 'string' && PLAIN_NUMBER.test(came) ? Number(came) : came;
};

/** What people write, codes, phone and bank numbers: those that are all digits may come as a number. */
export const text: Kind<string> = (came) => (typeof came === 'number' ? String(came) : came);

const pass: Kind<any> = (came) => came;

/** For what passes as it came: a choice of words, yes or no, or a field whose exact kind decides something. */
export const asIs = <Value>(): Kind<Value> => pass;

export const flag = asIs<NonNullable<Flag>>();
export const date = asIs<NonNullable<ServerDate>>();
export const amount = asIs<NonNullable<Amount>>();

declare const isAlways: unique symbol;
interface Always {
  [isAlways]: true;
}

/** A field that no record lacks. Any other may be missing, or null. */
export const always = <Field>(field: Field) => field as Field & Always;

export type Value<Field> =
  Field extends Kind<infer Its> ? Its : Field extends readonly (infer Row)[] ? Value<Row>[] : Of<Field>;
type Sure<Table> = { [Name in keyof Table]: Table[Name] extends Always ? Name : never }[keyof Table];
type Those<Table, Names extends keyof Table> = { [Name in Names]: Value<Table[Name]> };
type Perhaps<Table, Names extends keyof Table> = { [Name in Names]?: Value<Table[Name]> | null };
type Fields<Table> = Those<Table, Sure<Table>> & Perhaps<Table, Exclude<keyof Table, Sure<Table>>>;

/** The record that a table of fields describes. */
export type Of<Table> = { [Name in keyof Fields<Table>]: Fields<Table>[Name] };
