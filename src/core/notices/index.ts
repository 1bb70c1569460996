import { config } from '@/core/config';
import { report } from '@/device/sandbox';

import { measureFeet } from './feet';

export { addFoot, footHeight, onMeasure, subscribeToFeet } from './feet';

export const COMMON_FAILURE = 'Some error has occurred, please try again';

interface Snackbar {
  /** For as long as a notice is read, or until it is hidden. */
  show: (text: string, stays: boolean) => void;
  hide?: () => void;
}

let snackbar: Snackbar | undefined;
let told = 0;
/** The last one that was told before this moment. */
let past = 0;
let isPressed = false;
/** The last complaint. */
let complaint: number | undefined;

/** The snackbar of the shell, which draws the notices, signs on here. */
export function onNotice(show: Snackbar['show'], hide?: Snackbar['hide']) {
  const own = { show, hide };
  snackbar = own;
  return () => {
    if (snackbar === own) snackbar = undefined;
  };
}

/** Names the notice that was told last, for `takeBack`. */
export const lastNotice = () => told;

/** The same for one that was told in this very moment, as by what has just failed; nothing for older news. */
export const noticeOfNow = () => (told > past ? told : undefined);

/** Takes a notice back that is no longer true, unless another has taken its place. */
export function takeBack(notice: number | undefined) {
  if (notice === told) snackbar?.hide?.();
}

/**
 * News takes an answer, which comes later. What is told in the very moment of a press complains of what stands before
 * the seller, as of an empty field.
 */
export function markPress() {
  isPressed = true;
  setTimeout(() => (isPressed = false));
}

/** Makes a complaint of the answer that was told in this very moment: one that says nothing outside its form. */
export const markComplaint = () => void (complaint = noticeOfNow());

/** For whatever the seller can leave: complaints go along, news stays. */
export function leaveComplaint() {
  if (complaint !== noticeOfNow()) takeBack(complaint);
}

function tell(text: string, stays: boolean) {
  report({ kind: 'notice', text });
  told += 1;
  const own = told;
  if (isPressed) complaint = own;
  setTimeout(() => (past = own));
  measureFeet();
  snackbar?.show(text, stays);
}

const log = (value: unknown) => {
  if (config.TEST_MODE) console.log(value);
};

export const ShowMessage = {
  /** A short notice at the foot of the screen. A failed reply may lack its text: then there is none to show. */
  message(message: string | null | undefined) {
    if (!message) return;
    // The server may explain a refusal with a record, which can't be drawn.
    tell(typeof message === 'string' ? message : COMMON_FAILURE, false);
  },
  /** Stands as long as what it tells of: give its `lastNotice()` to `takeBack` then. */
  lasting: (text: string) => tell(text, true),
  consoleLog: log,
  consoleError: log,
};
