import type { PortfolioImage } from '@/core/records';
import { noPlace, type Place } from '@/domain/place';

import { answersOf, type Answers } from './answers';
import { errorsOf } from './fields';
import {
  asStored,
  inDoubt,
  isToBeSent,
  picturesOf,
  renewed,
  roomFor,
  swapped,
  withChosen,
  type Pictures,
  type Slot,
} from './pictures';
import { mainRequest, subRequest } from './requests';

const file = (name: string, size = 5) => ({ name, type: 'jpg', size, uri: `file:///${name}` });

const artwork: PortfolioImage = {
  id: 7,
  seller_id: 101,
  category_id: 1,
  sub_category_id: 0,
  tag_id: '6,2,204',
  image_link: 'https://files.test/main.jpg',
  image_title: 'Dawn',
  image_description: 'Over the bay',
  full_location: 'Fitzroy',
  city: 'Melbourne',
  sub_images: JSON.stringify([
    { image_id: 8, image_link: 'https://files.test/left.jpg' },
    { image_id: 9, image_link: 'https://files.test/right.jpg' },
  ]),
  sub_images_count: 2,
};
const tags = [2, 6].map((tag_id) => ({
  tag_id,
  tag_name: 'Botanical',
  category_id: 1,
  sub_category_id: null,
}));
tags.push({ tag_id: 204, tag_name: 'Botanical', category_id: 47, sub_category_id: null });

describe('what each category asks for', () => {
  const empty = answersOf(undefined, 1, [], []);
  const missing = (category: number, more: Partial<Answers> = {}, isNew = true) =>
    Object.keys(errorsOf({ ...empty, category, ...more }, isNew))
      .sort()
      .join(' ');

  test.each([
    [1, 'description tags title'],
    [32, 'description title'],
    [35, 'description medium subCategory title'],
    [40, 'availability collection description medium price title'],
    [44, 'description subCategory title'],
    [47, 'subCategory title'],
    [48, 'description subCategory title'],
    [49, 'description subCategory title'],
    [50, 'description subCategory title'],
    [52, 'description title'],
    [53, 'description title'],
    [55, 'description place price title'],
    [56, 'description title'],
  ])('%i: %s', (category, names) => expect(missing(category)).toBe(names));

  test('sizes are for what is for sale, prices are numbers, older artworks need no availability', () => {
    const sold = { title: 'a', description: 'b', medium: ['resin'], collection: ['pop'], price: '12.50' };
    expect(missing(40, { ...sold, availability: 'sold' })).toBe('');
    expect(missing(40, { ...sold, availability: 'available', width: '3' })).toBe('height');
    expect(missing(52, { ...sold, availability: 'available' })).toBe('');
    expect(missing(40, sold, false)).toBe('');
    expect(missing(40, { ...sold, availability: 'sold', price: '-' })).toBe('price');
  });

  test('a place that was typed and never picked is missing, one that was emptied isn’t', () => {
    const named = { title: 'a', description: 'b' };
    expect(missing(32, { ...named, place: { text: 'Fitz' } })).toBe('place');
    expect(missing(32, { ...named, place: noPlace })).toBe('');
  });
});

describe('requests', () => {
  const answers = answersOf(artwork, 1, tags, []);
  const written = { answers, artwork, sellerId: 101 };
  const fields = (request: ReturnType<typeof mainRequest>) => [
    request.path,
    ...request.fields.map(
      ([name, value]) => `${name}=${typeof value === 'object' && value ? 'FILE' : value}`,
    ),
  ];
  const described =
    'category_id=1 subcategory_id=undefined sub_category_id= tags=6,2 tag_id=6,2 time_taken=undefined collection= ' +
    'medium= availability= is_active=1 width= height= unit= price= full_location=Fitzroy city=Melbourne country= ' +
    'lat= lng= image_title=Dawn image_description=Over_the_bay seller_id=101';
  const signed = 'image_title=Dawn image_description=Over_the_bay seller_id=101';

  test.each<[string, (pictures: Pictures) => ReturnType<typeof mainRequest>, string]>([
    [
      'a new artwork',
      (pictures) =>
        mainRequest(written, { ...pictures, main: { key: 1, picture: { uri: 'a', file: file('a') } } }),
      `add_portfolio_images sub_images=false have_sub_images=0 sub_images_count=0 file=FILE ${described}`,
    ],
    [
      'one that is there',
      (pictures) => mainRequest(written, pictures),
      `update_portfolio_images image_id=7 sub_images=false have_sub_images=1 sub_images_count=2 image_link=https://files.test/main.jpg ${described}`,
    ],
    [
      'a new picture of it',
      (pictures) => {
        const more = withChosen(pictures, undefined, [file('b')]);
        return subRequest(written, more, more.subs[2]);
      },
      `add_portfolio_images image_id=7 sub_images_count=3 file=FILE sub_images=true have_sub_images=1 ${signed}`,
    ],
    [
      'another one in the place of a picture',
      (pictures) => {
        const more = withChosen(pictures, pictures.subs[0].key, [file('b')]);
        return subRequest(written, more, more.subs[0]);
      },
      `update_portfolio_images image_id=8 sub_images_count=2 file=FILE sub_images=true have_sub_images=1 ${signed}`,
    ],
  ])('%s', (_, request, expected) => {
    expect(
      fields(request(picturesOf(artwork)))
        .join(' ')
        .replace(/Over the bay/g, 'Over_the_bay'),
    ).toBe(expected);
  });

  test('a comma in a size means what its unit says, also one that is chosen later', () => {
    const height = (unit: string) =>
      mainRequest(
        { ...written, answers: { ...answers, height: '3,255', unit } },
        picturesOf(artwork),
      ).fields.find(([name]) => name === 'height')?.[1];
    expect([height('m'), height('cm')]).toEqual(['3.255', '3255']);
  });

  test('a place stays whole until it is emptied or another one picked', () => {
    const singapore: Place = {
      description: 'Singapore',
      address_components: [{ long_name: 'Singapore', short_name: 'SG', types: ['country'] }],
      geometry: { location: { lat: 1.3, lng: 103.8 } },
    };
    const placed = (place: Answers['place']) => {
      const { fields: all } = mainRequest(
        { ...written, answers: { ...answers, place } },
        picturesOf(artwork),
      );
      return ['full_location', 'city', 'lat'].map((name) => all.find((field) => field[0] === name)?.[1]);
    };
    expect(placed(noPlace)).toEqual(['', '', '']);
    expect(placed(answersOf({ ...artwork, full_location: 'Fitzroy' }, 1, [], []).place)).toEqual([
      'Fitzroy',
      'Melbourne',
      '',
    ]);
    expect(placed({ text: 'Singapore', place: singapore })).toEqual(['Singapore', 'all', 1.3]);
  });
});

describe('pictures', () => {
  const shown = ({ main, subs }: Pictures) =>
    [main, ...subs].map(
      (slot: Slot) =>
        `${slot.image_id ?? 'new'}:${slot.picture?.uri.split('/').pop()}${isToBeSent(slot) ? '!' : ''}`,
    );

  test('the main one changes places with another, whether the server has them or not', () => {
    const stored = picturesOf(artwork);
    const [left] = stored.subs;
    expect(shown(swapped(stored, left.key))).toEqual(['7:left.jpg!', '8:main.jpg!', '9:right.jpg']);
    expect(shown(swapped(swapped(stored, left.key), left.key))).toEqual(shown(stored));
    const newMain = withChosen(stored, 'main', [file('new')]);
    expect(shown(swapped(newMain, left.key))).toEqual(['7:left.jpg!', '8:new!', '9:right.jpg']);
    const newSub = withChosen(stored, left.key, [file('new')]);
    expect(shown(swapped(newSub, left.key))).toEqual(['7:new!', '8:main.jpg!', '9:right.jpg']);
    const onlySub = withChosen(picturesOf(undefined), undefined, [file('new')]);
    expect(shown(swapped(onlySub, onlySub.subs[0].key))).toEqual(['new:new!']);
  });

  test('what was changed elsewhere meanwhile is taken over, and what was changed here stays', () => {
    const stored = picturesOf(artwork);
    const [left, right] = stored.subs;
    const link = (name: string) => `https://files.test/${name}.jpg`;
    const newer = {
      ...artwork,
      image_link: link('front'),
      sub_images: JSON.stringify([
        { image_id: 9, image_link: link('top') },
        { image_id: 10, image_link: link('scale') },
      ]),
    };
    expect(shown(renewed(stored, newer))).toEqual(['7:front.jpg', '9:top.jpg', '10:scale.jpg']);
    const chosen = [left, right].reduce((now, { key }) => withChosen(now, key, [file(`${key}`)]), stored);
    const [one, two] = [left, right].map(({ key }) => `${key}!`);
    expect(shown(renewed(chosen, newer))).toEqual(['7:front.jpg', `new:${one}`, `9:${two}`, '10:scale.jpg']);
    // The one that nobody knows of may be this one.
    const more = withChosen(stored, undefined, [file('more')]);
    const sent = inDoubt(more, more.subs[2].key);
    expect(shown(renewed(sent, newer))).toEqual(['7:front.jpg', '9:top.jpg', 'new:more!']);
    expect(shown(asStored(swapped(more, left.key), ''))).toEqual(shown(stored));
  });

  test('as many can be chosen as there is room for, and never none', () => {
    const many = (count: number) => Array.from({ length: count }, (_, index) => file(`${index}`));
    const none = picturesOf(undefined);
    const two = withChosen(none, undefined, many(2));
    const one = withChosen(none, 'main', many(1));
    const full = withChosen(none, 'main', many(9));
    expect(full.subs).toHaveLength(6);
    expect([
      roomFor(none, 'main', 1),
      roomFor(none, undefined, 1),
      roomFor(two, 'main', 1),
      roomFor(one, undefined, 1),
      roomFor(one, 'main', 1),
      roomFor(full, full.subs[0].key, 1),
      roomFor(none, 'main', 47),
    ]).toEqual([7, 6, 5, 5, 1, 1, 1]);
  });
});
