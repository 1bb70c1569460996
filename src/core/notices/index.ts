import { config } from '@/core/config';
import { report } from '@/device/sandbox';

import { measureFeet } from './feet';

export { addFoot, footHeight, onMeasure, subscribeToFeet } from './feet';

export const COMMON_FAILURE = 'Some error has occurred, please try again';

interface Place {
  show: (text: string) => void;
  hide?: () => void;
}

let place: Place | undefined;
let told = 0;

/** The snackbar of the shell, which draws the notices, signs on here. */
export function onNotice(show: Place['show'], hide?: Place['hide']) {
  const own = { show, hide };
  place = own;
  return () => {
    if (place === own) place = undefined;
  };
}

/**
 * To be called when the seller tries something. What it gives is called when that has worked: then a notice of
 * what went wrong before would only confuse. What was told meanwhile stays.
 */
export function earlierNotice() {
  const before = told;
  return () => {
    if (told === before) place?.hide?.();
  };
}

const log = (value: unknown) => {
  if (config.TEST_MODE) console.log(value);
};

export const ShowMessage = {
  /** A short notice at the foot of the screen. A failed reply may lack its text: then there is none to show. */
  message(message: string | null | undefined) {
    if (!message) return;
    // The server may explain a refusal with a record, which can't be drawn.
    const text = typeof message === 'string' ? message : COMMON_FAILURE;
    report({ kind: 'notice', text });
    told += 1;
    measureFeet();
    place?.show(text);
  },
  consoleLog: log,
  consoleError: log,
};
