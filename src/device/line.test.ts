/*
 * Drives `placeCall` through the real voice package, with only its native side and the ringing
 * sound replaced. The tests make a call, send the events a phone would send, and compare what the
 * listeners were told with what the native side was asked to do. Time is faked, so the wait for a
 * call that never begins takes no real time.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';

/**
 * The tones that sound right now: starting one adds it, stopping takes it off again.
 */
const mockSounds: string[] = [];
jest.mock('./sound', () => ({
  repeatSound: (link: string) => {
    mockSounds.push(link);
    return () => void mockSounds.pop();
  },
}));

const info = { uuid: 'call-1', state: 'connecting' };
const outputs = ['earpiece', 'speaker'].map((type) => ({ uuid: type, type, name: type }));
const service = {
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  voice_connect_ios: jest.fn(async (..._: unknown[]): Promise<typeof info> => info),
  voice_getAudioDevices: async () => ({ audioDevices: outputs, selectedDevice: outputs[0] }),
  voice_selectAudioDevice: jest.fn(async (_: string) => {}),
  call_disconnect: jest.fn(async () => {}),
  call_mute: jest.fn(async (_: string, on: boolean) => on),
};
// Has to be in place before `./line` is loaded below.
NativeModules.TwilioVoiceReactNative = service;
// The package looks for its native side as soon as it is loaded.
const { placeCall } = jest.requireActual<typeof import('./line')>('./line');

/**
 * Moves no time, but lets waiting promises run their course, which plain fake timers would not do.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

/** What the phone's side of the service tells about the call. */
async function happens(type: string, error?: object) {
  DeviceEventEmitter.emit('scopeCall', { type, call: info, error });
  await settle();
}

function call() {
  const told: string[] = [];
  const hear = (what: string) => (error?: string) => void told.push(error ? `${what}: ${error}` : what);
  const line = placeCall(
    'token',
    { name: 'George P', params: { Number: '+61491570156' }, ringTone: 'bell.mp3' },
    {
      onRinging: hear('ringing'),
      onConnected: hear('connected'),
      onEnded: hear('ended'),
      onFailed: hear('failed'),
    },
  );
  return { line, told };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps the implementations, so each test counts from zero.
  jest.clearAllMocks();
});

const lost = { code: 31005, message: 'The line broke' };

test('a line that is lost for a moment has not ended; tone and loudspeaker end with the call', async () => {
  const { line, told } = call();
  // Asked for before the call exists, so it waits and reaches the native side only after `settle`.
  line.mute(true);
  await settle();
  expect(service.voice_connect_ios).toHaveBeenCalledWith('token', expect.anything(), 'George P');
  expect(service.call_mute).toHaveBeenCalledWith(info.uuid, true);

  await happens('callEventRinging');
  expect(mockSounds).toEqual(['bell.mp3']);
  await happens('callEventConnected');
  expect(mockSounds).toEqual([]);
  line.toLoudspeaker(true);
  await happens('callEventReconnecting', lost);
  await happens('callEventReconnected');
  // Losing the line and getting it back adds nothing here, although the first event carried an
  // error.
  expect(told).toEqual(['ringing', 'connected']);
  await happens('callEventDisconnected', lost);
  expect(told.slice(2)).toEqual([expect.stringContaining('The line broke')]);
  // The earpiece was selected when the loudspeaker came on, so the end of the call goes back to
  // it.
  expect(service.voice_selectAudioDevice.mock.calls).toEqual([['speaker'], ['earpiece']]);
});

test('a call that is given up before it begins is hung up, and one that never begins has failed', async () => {
  const early = call();
  early.line.hangUp();
  await settle();
  expect(service.call_disconnect).toHaveBeenCalledTimes(1);
  await happens('callEventConnectFailure', lost);
  // Hanging up tells the listeners nothing by itself; `ended` comes with the service's event.
  expect(early.told).toEqual([expect.stringMatching(/^ended: .*The line broke/)]);

  let begin = (_: typeof info) => {};
  // This connection stays open until the test calls `begin`.
  service.voice_connect_ios.mockReturnValueOnce(new Promise((resolve) => (begin = resolve)));
  const { told } = call();
  // Exactly as long as `placeCall` waits before it gives up.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(told).toEqual(['failed']);
  begin(info);
  await settle();
  // One from the early call above, one for this call, which began too late and is hung up as soon
  // as it exists.
  expect(service.call_disconnect).toHaveBeenCalledTimes(2);
});
