import { AudioDevice, Call, Voice } from '@twilio/voice-react-native-sdk';
import { Platform } from 'react-native';

import { repeatSound } from './sound';

export interface Destination {
  /** Whom the phone's own call screen and its list of calls show. They would show a number to anybody. */
  name: string;
  /** What the voice service connects by. */
  params: Record<string, string>;
  /** Address of the sound to hear until the other side answers. */
  ringTone: string;
}

/** One of `onEnded` and `onFailed` is the last that is told. */
export interface Listeners {
  onRinging: () => void;
  onConnected: () => void;
  /** With the service's own words when it wasn't a person who ended the call. */
  onEnded: (error?: string) => void;
  /** There was no call at all. */
  onFailed: () => void;
}

/** A call from its beginning to its end. What can't be done any more does nothing. */
export interface Line {
  hangUp: () => void;
  mute: (on: boolean) => void;
  toLoudspeaker: (on: boolean) => void;
  /** A key of the telephone, for menus that ask for one. */
  sendTone: (key: string) => void;
}

/** An iPhone that refuses a call, because there is another one, never says so. */
const PATIENCE = 20_000;

let voice: Voice | undefined;

function ignore() {}

/** Sends the sound to the loudspeaker, and back to where it came from before. */
function speakers(service: Voice) {
  let before: AudioDevice.Type = AudioDevice.Type.Earpiece;
  let isLoud = false;
  let last = Promise.resolve();

  async function turn(on: boolean) {
    const { audioDevices, selectedDevice } = await service.getAudioDevices();
    const find = (wanted: AudioDevice.Type) => audioDevices.find(({ type }) => type === wanted);
    const { Speaker, Earpiece } = AudioDevice.Type;
    if (on && selectedDevice && selectedDevice.type !== Speaker) before = selectedDevice.type;
    await (on ? find(Speaker) : (find(before) ?? find(Earpiece)))?.select();
  }

  return (on: boolean) => {
    if (on === isLoud) return;
    isLoud = on;
    last = last.then(() => turn(on)).catch(ignore);
  };
}

/** Calls somebody by way of the voice service. The token is good for this call alone. */
export function placeCall(token: string, { name, params, ringTone }: Destination, tell: Listeners): Line {
  const service = (voice ??= new Voice());
  const toLoudspeaker = speakers(service);
  const call = service.connect(token, { params, contactHandle: name, notificationDisplayName: name });
  let isOver = false;
  let isHungUp = false;
  let stopRinging = ignore;

  /** Also what is asked for before there is a call takes effect as soon as there is one. */
  const ask = (what: (placed: Call) => Promise<unknown>) => void call.then(what).catch(ignore);
  const disconnect = () => ask((placed) => placed.disconnect());

  function end(told: () => void) {
    if (isOver) return;
    isOver = true;
    clearTimeout(waiting);
    stopRinging();
    // Android would begin the next call with it.
    toLoudspeaker(false);
    told();
  }

  const waiting = setTimeout(() => {
    end(tell.onFailed);
    disconnect();
  }, PATIENCE);

  function listen(placed: Call) {
    clearTimeout(waiting);
    placed.on(Call.Event.Ringing, () => {
      if (isOver || isHungUp) return;
      // Android's side of the service rings by itself, where the ear is.
      if (Platform.OS === 'ios') stopRinging = repeatSound(ringTone, 9);
      tell.onRinging();
    });
    placed.on(Call.Event.Connected, () => {
      stopRinging();
      if (!isOver && !isHungUp) tell.onConnected();
    });
    // A line that is lost for a moment comes back, or ends with one of these.
    placed.on(Call.Event.Disconnected, (error) => end(() => tell.onEnded(error?.message)));
    placed.on(Call.Event.ConnectFailure, (error) => end(() => tell.onEnded(error.message)));
  }
  call.then(listen, () => end(tell.onFailed));

  return {
    hangUp() {
      isHungUp = true;
      stopRinging();
      toLoudspeaker(false);
      disconnect();
    },
    mute: (on) => ask((placed) => placed.mute(on)),
    toLoudspeaker,
    sendTone: (key) => ask((placed) => placed.sendDigits(key)),
  };
}
