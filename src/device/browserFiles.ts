import type { PickedFile } from './pickedFile';

/** Browsers that can draw a HEIC photo make a JPEG of it, as phones do. */
async function asJpeg(photo: File): Promise<Blob | null> {
  const bitmap = await createImageBitmap(photo).catch(() => null);
  if (!bitmap) return null;
  const canvas = document.createElement('canvas');
  canvas.width = bitmap.width;
  canvas.height = bitmap.height;
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0);
  return new Promise((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
}

async function asPicked(file: File): Promise<PickedFile> {
  const { name, type, size } = file;
  const jpeg = /\.heic$/i.test(name) && (await asJpeg(file));
  if (jpeg)
    return { name: name.replace(/\.\w+$/, '.jpg'), type: 'jpg', size, uri: URL.createObjectURL(jpeg) };
  return { name, type, size, uri: URL.createObjectURL(file) };
}

interface Dialog {
  accept?: string;
  multiple?: boolean;
  capture?: string;
}

/** The browser's own file dialog; nothing when it is cancelled. */
export async function chooseFiles({ accept = '', multiple = false, capture = '' }: Dialog) {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple, capture });
  const files = await new Promise<File[] | undefined>((resolve) => {
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
  return files && Promise.all(files.map(asPicked));
}
