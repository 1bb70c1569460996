import { config } from '@/core/config';
import { report } from '@/device/sandbox';

export const COMMON_FAILURE = 'Some error has occurred, please try again';

type Listener = (text: string) => void;

let show: Listener | undefined;

/** The snackbar of the shell, which draws the notices, signs on here. */
export function onNotice(listener: Listener) {
  show = listener;
  return () => {
    if (show === listener) show = undefined;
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
    show?.(text);
  },
  consoleLog: log,
  consoleError: log,
};
