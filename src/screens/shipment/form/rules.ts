import type { ShippingUpdate } from '@/core/api';
import type { SaleStatus, Shipping, UploadedFile } from '@/core/records';
import { linksOf, nameOf } from '@/screens/attachments';

import type { Shipment } from './shipment';

export interface Answers {
  status: string;
  carrier: string;
  otherCarrier: string;
  tracking_url: string;
  tracking_id: string;
  notes: string;
  files: UploadedFile[];
}

const OTHER = 'Other';
const carriers = ['FedEx', 'UPS', 'USPS', 'DHL'];

const isCalled = (stored: string, carrier: string) => stored.trim().toLowerCase() === carrier.toLowerCase();

/** A carrier that was saved in other letters keeps them. */
export function carrierOptions(parcel: Shipping | undefined) {
  const stored = parcel?.shipping_carrier ?? '';
  const known = carriers.map((label) => ({ label, value: isCalled(stored, label) ? stored : label }));
  return [...known, { label: OTHER, value: OTHER }];
}

export const isOther = ({ carrier }: Answers) => carrier === OTHER;

/** A sale goes forward only. */
export function statusOptions(current: string | null | undefined) {
  const hasLeft = current === 'Shipped' || current === 'Order Delivered';
  const option = (value: SaleStatus, disabled = false) => ({ value, label: value, disabled });
  return [
    option('Order Confirmed', current !== 'Order Confirmed'),
    option('Ready to Dispatch', hasLeft),
    option('Shipped'),
  ];
}

/** Whether the parcel has gone too far by now for what was chosen before the form was left. */
export const isOutdated = ({ status }: Pick<Answers, 'status'>, current: string | null | undefined) =>
  status !== current && statusOptions(current).some(({ value, disabled }) => disabled && value === status);

export function answersOf(status: string | null | undefined, parcel: Shipping | undefined): Answers {
  const carrier = parcel?.shipping_carrier ?? '';
  const isKnown = carrier === '' || carriers.some((each) => isCalled(carrier, each));
  return {
    status: status ?? '',
    carrier: isKnown ? carrier : OTHER,
    otherCarrier: isKnown ? '' : carrier,
    tracking_url: parcel?.tracking_url ?? '',
    tracking_id: parcel?.tracking_id ?? '',
    notes: parcel?.notes ?? '',
    files: linksOf(parcel?.attachments).map((link) => ({ link, name: nameOf(link) })),
  };
}

/** What is missing, in the words for the seller. */
export function missingIn(answers: Answers) {
  const { carrier, otherCarrier, tracking_id, tracking_url } = answers;
  if (![carrier, tracking_id, tracking_url].every((text) => text.trim())) {
    return 'Please fill in all the * marked fields.';
  }
  return isOther(answers) && !otherCarrier.trim()
    ? 'Please fill in the other shipping carrier name.'
    : undefined;
}

const carrierOf = (answers: Answers) => (isOther(answers) ? answers.otherCarrier : answers.carrier);

const filesOf = ({ files }: Answers) => files.map(({ link }) => link).join(',');

/** What is saved, but for the time; nothing where there is nothing to save. */
export function updateOf(answers: Answers): ShippingUpdate | undefined {
  const { status, tracking_id, notes, tracking_url } = answers;
  if (status === 'Ready to Dispatch') return { status };
  if (status !== 'Shipped') return undefined;
  return {
    status,
    tracking_id: tracking_id.trim(),
    notes: notes.trim(),
    shipping_carrier: carrierOf(answers).trim(),
    tracking_url: tracking_url.trim(),
    attachments: filesOf(answers) || null,
  };
}

/** Whether the server holds all of an update. */
export const isSaved = (update: ShippingUpdate, record: object | null | undefined) =>
  Object.entries(update).every(
    ([name, value]) => (value ?? '') === ((record as Record<string, string> | undefined)?.[name] ?? ''),
  );

/** A message is HTML, and clients read it in their mail. */
const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/** What the client is told of a shipment. */
export function noticeOf({ firstName }: Shipment, answers: Answers) {
  const line = `\n${' '.repeat(32)}`;
  const fact = (label: string, value: string) => `<b>${label}</b>: ${escaped(value)}`;
  const greeting = firstName ? `Hi ${escaped(firstName)}` : 'Hi';
  const message = [
    `${greeting}, your product has been shipped. Below are the details`,
    `${fact('Shipping Carrier', carrierOf(answers))},`,
    `${fact('Tracking Id', answers.tracking_id)},`,
    `${fact('Tracking Url', answers.tracking_url)},`,
    answers.notes && fact('Notes', answers.notes),
  ].join(line);
  return { message: `${message}\n${' '.repeat(28)}`, chat_img: filesOf(answers) };
}
