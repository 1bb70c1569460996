import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { LinkvaleLink } from '@/core/records';

import { Profile } from './account';
import { usePage } from './usePage';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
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

const holds = (...rows: LinkvaleLink[]) => read.mockResolvedValue(answer({ success: true, result: rows }));
/** Writes, and leaves it at that. */
const once = (async ({ write }) => {
  const reply = await write();
  return reply && { reply };
}) as Once;

beforeEach(() => {
  jest.resetAllMocks();
  holds(account, shop, film);
  for (const write of [update, sort, add]) write.mockResolvedValue(done);
});

async function open() {
  const { result } = renderHook(usePage);
  await act(async () => {});
  return () => result.current;
}

test('sorting sends what was accepted last, also when the page could not be read since', async () => {
  const page = await open();
  read.mockResolvedValue(undefined);
  await act(() => page().update(2, { title: 'Prints' }));
  await act(() => page().sort([3, 2]));
  const sorted = [
    { ...film, sequence_id: 1 },
    { ...shop, title: 'Prints', sequence_id: 2 },
  ];
  expect(sort).toHaveBeenCalledWith(sorted);
  expect(page().rows).toEqual(sorted);
});

test('after an addition without an answer the page is read before the next', async () => {
  const page = await open();
  add.mockResolvedValueOnce(undefined);
  await act(() => page().add(once, { type: 'link', title: 'Blog', link: 'example.com' }));
  const blog = { ...shop, id: 4, title: 'Blog', sequence_id: 3 };
  holds(account, shop, film, blog);
  await act(() => page().add(once, { type: 'heading', title: 'More' }));
  expect(add).toHaveBeenLastCalledWith({ type: 'heading', title: 'More', slug: 'mara', sequence_id: 4 });
});

test('an addition that the list cannot show yet is told of, lest it be made twice', async () => {
  const told = jest.spyOn(ShowMessage, 'message');
  const page = await open();
  read.mockResolvedValue(undefined);
  await act(() => page().add(once, { type: 'heading', title: 'More' }));
  expect(told.mock.calls).toEqual([['Your heading was added, but the list could not be loaded again.']]);
});

test('whoever goes back in the middle of a word finds it saved', async () => {
  const page = await open();
  const { unmount } = render(<Profile page={page()} />);
  fireEvent.changeText(screen.getByLabelText('Bio'), 'Walls only');
  await act(async () => unmount());
  expect(update.mock.calls).toEqual([[1, { bio: 'Walls only' }]]);
});

test('what could not be saved on leaving is there again', async () => {
  const page = await open();
  update.mockResolvedValue(undefined);
  const left = render(<Profile page={page()} />);
  fireEvent.changeText(screen.getByLabelText('Bio'), 'Walls only');
  await act(async () => left.unmount());
  render(<Profile page={page()} />);
  expect(screen.getByLabelText('Bio')).toHaveProp('value', 'Walls only');
});
