import type { Destination, Line, Listeners } from './line';
import { onIncoming, report } from './sandbox.web';
import { repeatSound } from './sound';

/** As long as the service takes to say that it has hung up. */
const CONFIRMED = 100;

/** A call to nobody: the sandbox says what happens at its other end, and its journal tells what the app does. */
export function placeCall(_token: string, { name, params, ringTone }: Destination, tell: Listeners): Line {
  const log = (call: string, details: object = {}) =>
    report({ kind: 'service', service: 'line', call, ...details });
  let stopRinging = () => {};
  let isOver = false;

  function end(error?: string) {
    if (isOver) return;
    isOver = true;
    forget();
    stopRinging();
    log('ended');
    tell.onEnded(error);
  }

  const forget = onIncoming('line', ({ deed }) => {
    if (deed === 'ring') {
      stopRinging = repeatSound(ringTone, 9);
      tell.onRinging();
    } else if (deed === 'answer') {
      stopRinging();
      tell.onConnected();
    } else {
      end(deed === 'drop' ? 'ConnectionError (31005): The line to the voice service broke' : undefined);
    }
  });
  log('place', { name, params });

  return {
    hangUp() {
      if (isOver) return;
      stopRinging();
      log('hangUp');
      setTimeout(end, CONFIRMED);
    },
    mute: (on) => log('mute', { on }),
    toLoudspeaker: (on) => log('toLoudspeaker', { on }),
    sendTone: (key) => log('sendTone', { key }),
  };
}
