/*
 * Runs the permission module as either system, with both native packages replaced, and reads what
 * it did from a shared log. `onPhone` loads the module for one system, `answers` sets what the
 * fake service replies, and `asked` takes down calls and answers in their order. Both are emptied
 * before each test.
 */
import type { PermissionKind } from './permissions';

const answers: Record<string, string> = {};
const asked: string[] = [];

function onPhone(system: 'ios' | 'android'): typeof import('./permissions') {
  // The module picks its table of permissions from Platform.OS while it loads. It has to load
  // again after the mocks are set, or it would keep the system of an earlier test.
  jest.resetModules();
  jest.doMock('react-native', () => ({ Platform: { OS: system } }));
  jest.doMock('react-native-permissions', () => {
    // A property gives its own name, so PERMISSIONS.IOS.CAMERA is 'CAMERA' and the log can be
    // compared with plain names.
    const named = new Proxy({}, { get: (_, name) => String(name) });
    const answer = async (call: string, permission: string) => {
      asked.push(`${call} ${permission}`);
      // This pause lets the next request into the log before this answer if the caller doesn't
      // wait, so the order shows whether it did.
      await null;
      if (answers[permission] === 'broken') throw new Error('The permission service failed');
      asked.push(`answer ${permission}`);
      return answers[permission] ?? 'granted';
    };
    return {
      PERMISSIONS: { IOS: named, ANDROID: named },
      check: (permission: string) => answer('check', permission),
      request: (permission: string) => answer('request', permission),
    };
  });
  return jest.requireActual('./permissions');
}

beforeEach(() => {
  asked.length = 0;
  for (const permission in answers) delete answers[permission];
});

test.each<['ios' | 'android', PermissionKind, string, boolean]>([
  ['ios', 'readStorage', 'PHOTO_LIBRARY granted', true],
  ['ios', 'readStorage', 'PHOTO_LIBRARY limited', false],
  ['ios', 'writeStorage', 'PHOTO_LIBRARY_ADD_ONLY blocked', false],
  ['ios', 'tracking', 'APP_TRACKING_TRANSPARENCY denied', false],
  ['android', 'microphone', 'RECORD_AUDIO unavailable', false],
  ['android', 'camera', 'CAMERA broken', false],
])('%s, %s: %s counts as granted: %s, and nobody is asked', async (system, kind, state, granted) => {
  const [permission, answer] = state.split(' ');
  answers[permission] = answer;
  expect(await onPhone(system).Permission.checkPermission(kind)).toBe(granted);
  expect(asked[0]).toBe(`check ${permission}`);
  expect(asked.some((call) => call.startsWith('request'))).toBe(false);
});

test.each<['ios' | 'android', PermissionKind]>([
  ['android', 'tracking'],
  ['android', 'mediaImages'],
  ['ios', 'bluetoothConnect'],
  ['ios', 'mediaImages'],
])('%s has no permission for %s, so it is granted', async (system, kind) => {
  const { Permission } = onPhone(system);
  expect(await Permission.checkPermission(kind)).toBe(true);
  await Permission.requestMultiple([kind]);
  expect(asked).toEqual([]);
});

test('a prompt waits for the answer to the one before, and a failure does not stop the rest', async () => {
  answers.CAMERA = 'broken';
  await onPhone('android').Permission.requestMultiple(['camera', 'microphone', 'bluetoothConnect']);
  // CAMERA has no answer here, since it throws before one is logged.
  expect(asked).toEqual([
    'request CAMERA',
    'request RECORD_AUDIO',
    'answer RECORD_AUDIO',
    'request BLUETOOTH_CONNECT',
    'answer BLUETOOTH_CONNECT',
  ]);
});
