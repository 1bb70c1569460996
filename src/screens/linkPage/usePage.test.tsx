/*
 * Runs the hook behind the link page against spies in place of the server calls, and looks at what
 * is sent and what the seller is told. The tests cover the awkward moments: a page that can't be
 * read, an answer that is lost, and a form left while a write is still under way. The spies are
 * shared by all tests and set up afresh before each, so a test changes only the replies it cares
 * about.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { LinkvaleLink } from '@/core/records';
import { actions } from '@/core/store';

import { Profile, useTexts } from './account';
import { usePage, type Page } from './usePage';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // A plain function, not a mock, so `resetAllMocks` below can't take its answer away.
  useIsFocused: () => true,
}));

const account: LinkvaleLink = { id: 1, type: 'account', sequence_id: 0, slug: 'mara', bio: 'Walls' };
const shop: LinkvaleLink = { id: 2, type: 'link', sequence_id: 1, title: 'Shop', link: 'example.com/Shop' };
const film: LinkvaleLink = { id: 3, type: 'link', sequence_id: 2, title: 'Film', link: 'example.com/film' };

const answer = (data: object) => ({ status: 200, data }) as never;
const done = answer({ success: true });
const read = jest.spyOn(ApiCall, 'getLinkvaleLink');
const update = jest.spyOn(ApiCall, 'updateLinkvaleLink');
const sort = jest.spyOn(ApiCall, 'updateLinkvaleLinkSequence');
const add = jest.spyOn(ApiCall, 'addLinkvaleLink');

/**
 * Stays in force for every later read, until a test calls it again or sets another reply.
 */
const holds = (...rows: LinkvaleLink[]) => read.mockResolvedValue(answer({ success: true, result: rows }));
/** Writes, and leaves it at that. */
const once = (async ({ write }) => {
  // No reply gives undefined, which the hook takes as not sent. `hasArrived` is never asked here,
  // so a lost answer stays lost.
  const reply = await write();
  return reply && { reply };
}) as Once;

// The reset comes first, as it would also wipe the replies set after it.
beforeEach(() => {
  jest.resetAllMocks();
  actions.doLogIn(true);
  holds(account, shop, film);
  for (const write of [update, sort, add]) write.mockResolvedValue(done);
});

/**
 * The empty `act` lets the first load finish. A getter is returned because each render replaces
 * `result.current`, and a copy would go on showing the old page.
 */
async function open() {
  const { result } = renderHook(usePage);
  await act(async () => {});
  return () => result.current;
}

test('a page that can’t be read isn’t sorted: as it was before, it would undo what was changed elsewhere', async () => {
  const told = jest.spyOn(ShowMessage, 'message');
  const page = await open();
  read.mockResolvedValue(undefined);
  await act(() => page().sort([3, 2]));
  expect(sort).not.toHaveBeenCalled();
  expect(told.mock.calls).toEqual([['Something went wrong, please try again!']]);
  // Changed elsewhere after the page was opened. The order must go out with this link and
  // visibility, not with those the hook read first.
  const newer: LinkvaleLink = { ...shop, link: 'example.com/new', is_visible: 0 };
  holds(account, newer, film);
  await act(() => page().sort([3, 2]));
  expect(sort.mock.calls).toEqual([
    [
      [
        { ...film, sequence_id: 1 },
        { ...newer, sequence_id: 2 },
      ],
    ],
  ]);
});

test('after an addition without an answer the page is read before the next', async () => {
  const page = await open();
  // The first addition gets no answer, so the hook can't know whether place 3 is taken.
  add.mockResolvedValueOnce(undefined);
  const blogTyped = { title: 'Blog', link: 'example.com' };
  await act(() => page().add(once, { type: 'link', ...blogTyped }, blogTyped));
  // The lost row did arrive, at place 3. Only by reading again does the next one get 4; counted
  // from the old page it would be 3 as well.
  const blog = { ...shop, id: 4, title: 'Blog', sequence_id: 3 };
  holds(account, shop, film, blog);
  await act(() => page().add(once, { type: 'heading', title: 'More' }, { title: 'More', link: '' }));
  expect(add).toHaveBeenLastCalledWith({ type: 'heading', title: 'More', slug: 'mara', sequence_id: 4 });
});

test('an addition that the list cannot show yet is told of, lest it be made twice', async () => {
  const told = jest.spyOn(ShowMessage, 'message');
  const page = await open();
  // The addition itself needs no reading, as none is outstanding. Only the look at the list after
  // it fails, so the message must speak of success and not of a failure.
  read.mockResolvedValue(undefined);
  await act(() => page().add(once, { type: 'heading', title: 'More' }, { title: 'More', link: '' }));
  expect(told.mock.calls).toEqual([['Your heading was added, but the list could not be loaded again.']]);
});

/**
 * The fields are mounted only once the page is there.
 */
function Editor() {
  const page = usePage();
  return page.data ? <Fields page={page} /> : null;
}
const Fields = ({ page }: { page: Page }) => <Profile slug={page.slug} texts={useTexts(page)} />;

test('whoever goes back in the middle of a word finds it saved, each once and the last one last', async () => {
  const settled = () => act(() => new Promise((wait) => setTimeout(wait, 20)));
  const bio = () => screen.getByLabelText('Bio');
  const told = jest.spyOn(ShowMessage, 'message');
  // Hides the helper of the same name. Calling it later releases the first write, which stays open
  // until then.
  let answer = () => {};
  update.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(done))));

  const left = render(<Editor />);
  await settled();
  fireEvent(bio(), 'focus');
  fireEvent.changeText(bio(), 'Walls only');
  fireEvent(bio(), 'blur');
  await settled();
  // Typed after the field was left and with no second blur, so only the unmounting can bring this
  // text to be saved.
  fireEvent.changeText(bio(), 'Walls only, since 2010');
  left.unmount();

  // The form opens anew while the first write still waits and the server still answers with
  // `Walls`. The field must show what was typed last.
  const { unmount } = render(<Editor />);
  await settled();
  expect(bio()).toHaveProp('value', 'Walls only, since 2010');
  expect(told).not.toHaveBeenCalled();
  // Passing through the field without typing must not cause a third write.
  fireEvent(bio(), 'focus');
  fireEvent(bio(), 'blur');
  // Set before the answer is released, so that the readings after it find the final text.
  holds({ ...account, bio: 'Walls only, since 2010' }, shop, film);
  answer();
  await settled();
  unmount();
  await settled();
  // The later text must go out second. Sent side by side, the shorter one could arrive last and
  // win.
  expect(update.mock.calls).toEqual([
    [1, { bio: 'Walls only' }],
    [1, { bio: 'Walls only, since 2010' }],
  ]);
});
