import { sortAttachments } from './rules';

const at = (name: string) => `https://files.test/${name}`;

test('sorts the files of all messages by kind and leaves out what has none', () => {
  const marked = at('Offer.pdf?v=${Date.now()}');
  const messages = [
    { chat_img: `${at('a.JPG')},,${marked}` },
    {},
    {
      chat_img: [at('b.jpg?x=1'), at('c.psd'), at('d.aac'), at('e.acc'), at('f.mkv'), at('a.JPG')].join(','),
    },
    { chat_img: `${at('g.MOV')},file:///etc/h.png` },
  ];
  expect(sortAttachments(messages)).toEqual({
    images: [at('a.JPG'), at('a.JPG')],
    videos: [at('g.MOV')],
    audios: [at('e.acc')],
    files: [marked, at('f.mkv')],
  });
});
