/*
 * Holds the tour as a table: an entry of `steps` says where a step is shown, what it lights and
 * tells, and which moves lead on or back. `wayOf` turns such a move into the one to be taken:
 * where the target's place can't be opened, it lays the target's `instead` over the move and looks
 * again. Nothing here navigates or reports; `does` and `event` are left to whoever carries out the
 * move. The order of the tour lies in the `to` links, not in the order of the entries.
 */
import type { Mark, Side } from '@/widgets/spotlight';

import type { pictures } from './pictures';

/** Where the seller has to be to see a step. */
export type StepPlace =
  | 'orders'
  | 'chat'
  | 'panel'
  /** The panel, while the job can still be completed. */
  | 'status'
  | 'editor'
  /** The editor, with what it will show after saving. */
  | 'summary'
  | 'order';

/**
 * `steps` is a `Record` over these names, so a new one doesn't compile until it has an entry. Some
 * names are also compared elsewhere: `TourStep` draws 'thankYou' in its own way, and
 * `useOrdersTour` shows 'statusBar' and 'newLead' itself but opens the sample for another target.
 */
export type StepName =
  | 'statusBar'
  | 'newLead'
  | 'projectDetails'
  | 'sendMessage'
  | 'makeAnOffer'
  | 'createOffer'
  | 'offerDetails'
  | 'offerLines'
  | 'addLine'
  | 'depositPercentage'
  | 'splitPayments'
  | 'saveOffer'
  | 'attachOffer'
  | 'attachOfferPicture'
  | 'statusUpdate'
  | 'thankYou';

/** What else happens on the way to another step. */
export type Deed = 'openPanel' | 'openEditor' | 'closeEditor' | 'closing';

/**
 * Every field is optional because a detour is laid over a move field by field. What an `instead`
 * leaves out stays as the move had it, so it can replace a `does` but not drop one by omitting it.
 */
export interface Move {
  /** Nothing at the end of the tour. */
  to?: StepName;
  /** The number under which it is reported. */
  event?: number;
  /**
   * Tied to the move, not to its target: 'openPanel' leads from the chat to the panel,
   * 'openEditor' on to the editor, 'closeEditor' back to the panel.
   */
  does?: Deed;
  /** "Next" or "Back" unless it says something else. */
  label?: string;
}

export interface Step {
  /**
   * `wayOf` asks whether this can be opened. `useArrival` maps it to a screen: 'panel' and
   * 'status' share one, as do 'editor' and 'summary', so going from one to the other brings no new
   * pause.
   */
  place: StepPlace;
  /** What is lit: of several elements the first that is there. Without any the step is a dialog. */
  marks?: readonly Mark[];
  /**
   * In the table it stands wherever `marks` does, and only there.
   */
  side?: Side;
  title: string;
  text: string;
  /**
   * A key, not the image: `TourStep` looks it up, and as only the type is imported, this module
   * loads no image.
   */
  picture?: keyof typeof pictures;
  /**
   * Without it `TourStep` draws no Back button, as in `makeAnOffer` and `offerLines`, the first
   * steps after the panel and the editor have opened.
   */
  back?: Move;
  /**
   * Required even at the end, since `TourStep` draws nothing without a move: that of `thankYou`
   * simply has no `to`.
   */
  next: Move;
  /** What replaces the way here while its place can't be opened. */
  instead?: Move;
}

/**
 * Along `next` the tour goes from the orders to the chat, the panel, the editor, back to the panel
 * and on to the order. No target of an `instead` has one of its own, so a detour here is a single
 * hop.
 */
export const steps: Record<StepName, Step> = {
  statusBar: {
    place: 'orders',
    marks: ['statusGroup'],
    side: 'below',
    title: 'Status Bar',
    text: 'This bar will allow you to view leads across different statuses.',
    next: { to: 'newLead', event: 2 },
  },
  newLead: {
    place: 'orders',
    marks: ['firstOrder'],
    side: 'below',
    title: 'New Lead',
    text: 'TYou can review the lead and talk to them by clicking the lead.',
    back: { to: 'statusBar', event: 1 },
    next: { to: 'projectDetails', event: 3 },
  },
  projectDetails: {
    place: 'chat',
    marks: ['projectDetails'],
    side: 'below',
    title: 'Project Details',
    text: 'Click this button to review all the information about this particular project including size, budget etc.',
    back: { to: 'newLead', event: 3 },
    next: { to: 'sendMessage' },
  },
  sendMessage: {
    place: 'chat',
    marks: ['answer'],
    side: 'above',
    title: 'Send Message with Attachments',
    text: 'This is where you can type and attach images to communicate with the lead.',
    back: { to: 'projectDetails', event: 3 },
    next: { to: 'makeAnOffer', event: 4, does: 'openPanel' },
  },
  makeAnOffer: {
    place: 'panel',
    marks: ['noOffers', 'addOffer'],
    side: 'top',
    title: 'Make An Offer',
    text: 'Use this button to submit your offer to the client. The client will be able to review the offer and download them as quote pdf and invoice pdf if needed.',
    next: { to: 'createOffer', event: 5 },
    instead: { to: 'thankYou', does: 'closing' },
  },
  createOffer: {
    place: 'panel',
    title: 'Create Offer',
    text: 'This button allows you to create another other for the client.',
    next: { to: 'offerLines', event: 6, does: 'openEditor', label: 'Create Offer' },
  },
  offerLines: {
    place: 'editor',
    marks: ['documentLines'],
    side: 'below',
    title: 'Your Offer Details',
    text: 'This field is allows you to submit your offer with a description of what you would provide. You can enter add multiple description lines as needed.',
    next: { to: 'addLine', event: 7 },
  },
  addLine: {
    place: 'editor',
    marks: ['addLine'],
    side: 'below',
    title: 'Description field',
    text: 'The plus button allows you to breakdown the offer as needed.',
    back: { to: 'offerLines', event: 6 },
    next: { to: 'depositPercentage', event: 8 },
  },
  depositPercentage: {
    place: 'editor',
    marks: ['paymentShare'],
    side: 'above',
    title: 'Deposit percentage',
    text: 'Use this box to select percentage to split payments. For example, 5%-50%.',
    back: { to: 'addLine', event: 7 },
    next: { to: 'splitPayments', event: 9 },
  },
  splitPayments: {
    place: 'editor',
    marks: ['addPayment'],
    side: 'below',
    title: 'Split Payments',
    text: 'This button allows you to split the payments in different stages. You can click to add more stages as needed.',
    back: { to: 'depositPercentage', event: 8 },
    next: { to: 'saveOffer', event: 10 },
  },
  saveOffer: {
    place: 'editor',
    marks: ['saveButtons'],
    side: 'above',
    title: 'Save Offer',
    text: 'You can either save your offer as draft and come back to it at later point or submit your offer to the client.',
    back: { to: 'splitPayments', event: 9 },
    next: { to: 'attachOffer', event: 11 },
  },
  attachOffer: {
    place: 'summary',
    marks: ['attach'],
    side: 'above',
    title: 'Attach Your Offer',
    text: 'This button allows you to attach your offer as part of your chat with the client.',
    back: { to: 'saveOffer', event: 10 },
    next: { to: 'offerDetails', event: 12, does: 'closeEditor' },
    instead: { to: 'attachOfferPicture' },
  },
  attachOfferPicture: {
    place: 'editor',
    title: 'Attach Your Offer',
    text: 'This button allows you to attach your offer as part of your chat with the client.',
    picture: 'screenshotAttach',
    back: { to: 'saveOffer' },
    next: { to: 'offerDetails', event: 12, does: 'closeEditor' },
  },
  offerDetails: {
    place: 'panel',
    title: 'Offer Details',
    text: 'All the offer related payment details will be shown here. As payments are processed they will be reflected here with receipts.',
    picture: 'screenshotTwo',
    next: { to: 'statusUpdate', event: 13 },
  },
  statusUpdate: {
    place: 'status',
    marks: ['completed'],
    side: 'bottom',
    title: 'Status Update',
    text: 'This is where you can change the status of the project. It is important to mark the job "complete" once it is complete to receive the final payment and a review from the client.',
    next: { to: 'thankYou', event: 14, does: 'closing' },
    instead: { to: 'thankYou', event: 14, does: 'closing', label: 'Finish' },
  },
  thankYou: {
    place: 'order',
    title: 'Thank You!',
    text: 'Thank you for completing your Dashboard tour. We look forward to creating awesome artwork together.',
    next: { label: 'Finish' },
  },
};

/** The way that a move takes past places that can't be opened. */
export function wayOf(move: Move, canOpen: (place: StepPlace) => boolean): Move {
  // A move without a `to`, as at the end of the tour, finds no step and comes back unchanged.
  const step = move.to && steps[move.to];
  // `canOpen` is asked only about a target that has a detour. One without, such as `addLine`, is
  // returned even while its place is closed.
  if (!step?.instead || canOpen(step.place)) return move;
  // With the panel closed, `{ to: 'makeAnOffer', event: 4, does: 'openPanel' }` becomes `{ to:
  // 'thankYou', event: 4, does: 'closing' }`: the event is kept, the rest replaced. The new target
  // is checked in turn, so steps whose `instead` led round in a circle would never end this while
  // their places are closed.
  return wayOf({ ...move, ...step.instead }, canOpen);
}
