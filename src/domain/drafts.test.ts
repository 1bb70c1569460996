/*
 * Follows drafts of messages through typing, keeping, a restart and a change of seller, with
 * AsyncStorage as the device. signIn empties the store, so a draft that turns up afterwards has
 * come from storage. Tests that keep a draft without awaiting it call settled before they look.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { showSignedOut } from '@/core/session';
import { actions, getState } from '@/core/store';

import { draftOf, loadDrafts } from './drafts';

const [wall, plan] = ['wall.png', 'plan.pdf'].map((link) => ({ link, name: link }));
/**
 * Gives work that nobody awaits, such as "void draftOf(12).keep()", 20 ms to finish.
 */
const settled = () => new Promise((done) => setTimeout(done, 20));
/**
 * 13 characters 250 times, 3,250 in all, which must come back whole, down to the blank at the end.
 */
const long = 'Three coats. '.repeat(250);

/** Also what a restart of the app looks like: nothing is left in memory. */
function signIn(seller_id: number) {
  showSignedOut();
  actions.doSeller([{ seller_id }]);
  actions.doLogIn(true);
  // Only the store is emptied here; what the device kept stays for loadDrafts to find.
  actions.handleOrdersMessageDraftList({});
}

// Some tests count the keys in storage, so nothing may be left from the test before.
beforeEach(async () => {
  await AsyncStorage.clear();
  signIn(1);
});

// Nothing calls keep here. Draft 12 is kept during the pause of 400 ms, while draft 13 is typed
// after it and has the event to rely on.
test('a draft is kept while it is typed, and when the app goes to the background', async () => {
  draftOf(12).write('Hel');
  draftOf(12).write(long);
  await new Promise((done) => setTimeout(done, 400));
  draftOf(13).write('Later');
  window.dispatchEvent(new CustomEvent('appstate', { detail: 'background' }));
  await settled();

  signIn(1);
  await loadDrafts();
  // Written under the number 12 and read under the string '12', it is the same draft.
  expect([draftOf('12').read(), draftOf(13).read()]).toEqual([long, 'Later']);
  expect(getState().ordersDraftMessageList).toEqual({ 12: long, 13: 'Later' });
});

// Draft 13 is typed, emptied and kept without a call of loadDrafts, yet draft 12 must still be in
// the store and own the only key.
test('closing an order before the drafts are loaded leaves the others alone', async () => {
  draftOf(12).write('Hello');
  void draftOf(12).keep();
  await settled();
  signIn(1);
  draftOf(13).write('x');
  draftOf(13).write('');
  void draftOf(13).keep();
  await settled();
  expect(getState().ordersDraftMessageList).toEqual({ 12: 'Hello' });
  expect((await AsyncStorage.getAllKeys()).length).toBe(1);
});

test('a draft stays with the seller who wrote it', async () => {
  const open = draftOf(12);
  open.write('Hello');
  signIn(2);
  // The draft was opened by seller 1 and is kept while seller 2 is signed in; its words must still
  // go to seller 1.
  void open.keep();
  await settled();
  await loadDrafts();
  expect(draftOf(12).read()).toBe('');
  expect(getState().ordersDraftMessageList).toEqual({});
  signIn(1);
  await loadDrafts();
  expect(draftOf(12).read()).toBe('Hello');
});

// The sent text is taken off the beginning, and only as a whole word: "Ok then" keeps " then",
// while "Okay, see you" stays as it is.
test.each([
  ['Ok', ''],
  ['Ok\n', ''],
  ['Ok then', ' then'],
  ['Okay, see you', 'Okay, see you'],
  ['Not Ok', 'Not Ok'],
  ['', ''],
])('"Ok" was sent while "%s" was typed: "%s" is left', async (typed, left) => {
  const draft = draftOf(12);
  draft.write(typed);
  await draft.sent({ text: 'Ok', files: [] });
  expect(draft.read()).toBe(left);
});

test('after a start of the app, what has arrived is taken out of what the device kept', async () => {
  draftOf(12).write('Hello');
  void draftOf(12).keep();
  await settled();
  signIn(1);
  // Nothing has been loaded since the restart, so the sent words have to be taken out of storage,
  // too.
  await draftOf(12).sent({ text: 'Hello', files: [] });
  expect(draftOf(12).read()).toBe('');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('files wait with their words, or alone, until the message that took them along has arrived', async () => {
  await draftOf(12).add([wall]);
  // The wall is added a second time and is still listed once.
  await draftOf(12).add([wall, plan]);
  signIn(1);
  await loadDrafts();
  // A draft of files alone has an entry with no words, so the order still counts as having a
  // draft.
  expect(getState().ordersDraftMessageList).toEqual({ 12: '' });
  expect(draftOf(12).files()).toEqual([wall, plan]);
  await draftOf(12).sent({ text: '', files: [wall] });
  expect(draftOf(12).files()).toEqual([plan]);
  draftOf(12).hold([]);
  await draftOf(12).keep();
  expect(getState().ordersDraftMessageList).toEqual({});
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('nothing is written over a draft that the phone can’t read', async () => {
  await draftOf(12).add([wall]);
  signIn(1);
  const keys = jest.mocked(AsyncStorage.getAllKeys);
  // Each rejection serves one call: the next two readings of the keys fail, and later ones reach
  // the storage again.
  keys.mockRejectedValueOnce(new Error('locked')).mockRejectedValueOnce(new Error('locked'));
  await loadDrafts();
  draftOf(12).write('Hello');
  await new Promise((done) => setTimeout(done, 400));
  await draftOf(12).keep();
  signIn(1);
  await loadDrafts();
  expect([draftOf(12).read(), draftOf(12).files()]).toEqual(['Hello', [wall]]);
});

test('a draft that couldn’t be read takes in nothing of whoever has signed in since', async () => {
  signIn(2);
  draftOf('job 12').write('Mine is cheaper');
  await draftOf('job 12').keep();
  signIn(1);
  jest.mocked(AsyncStorage.getAllKeys).mockRejectedValueOnce(new Error('locked'));
  const left = draftOf('job 12');
  await loadDrafts();
  signIn(2);
  // This draft belongs to seller 1, whose drafts couldn't be read. Reading again now must not
  // bring in the words that seller 2 has under the same name.
  await left.keep();
  signIn(1);
  await loadDrafts();
  expect(draftOf('job 12').read()).toBe('');
});

test('whoever types before the device has told what it kept loses none of it', async () => {
  draftOf(12).write('Hello ');
  await draftOf(12).add([wall]);
  signIn(1);
  // Typed before anything is loaded, "B" has to be put behind the kept "Hello " and must not
  // replace it.
  draftOf(12).write('B');
  await draftOf(12).keep();
  signIn(1);
  await loadDrafts();
  expect([draftOf(12).read(), draftOf(12).files()]).toEqual(['Hello B', [wall]]);
});
