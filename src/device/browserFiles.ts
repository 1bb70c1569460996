import type { Crop, PickedFile } from './pickedFile';

interface Size {
  width: number;
  height: number;
}

/** As large as the room allows, in the same shape. */
function fitInto({ width, height }: Size, room: Size): Size {
  const scale = Math.min(room.width / width, room.height / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/** A photo as a JPEG, cropped to its middle unless the shape is free; nothing when it can't be read. */
async function draw(photo: Blob, crop?: Crop) {
  const bitmap = await createImageBitmap(photo).catch(() => null);
  if (!bitmap) return null;
  const part = crop && crop.frame !== 'free' ? fitInto(crop, bitmap) : bitmap;
  const { width, height } = crop ? fitInto(part, crop) : part;
  const left = (bitmap.width - part.width) / 2;
  const top = (bitmap.height - part.height) / 2;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d')!;
  // A JPEG has no transparent parts: they would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, width, height);
  pen.drawImage(bitmap, left, top, part.width, part.height, 0, 0, width, height);
  return new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
}

const renamed = (name: string) => `${name.replace(/\.\w+$/, '')}.jpg`;

/** What the cropper of a phone would give. */
export async function cropToMiddle({ name, uri }: PickedFile, crop?: Crop): Promise<PickedFile> {
  const jpeg = await draw(await (await fetch(uri)).blob(), crop);
  if (!jpeg) throw new Error(`${name} can't be read as a picture`);
  return { name: renamed(name), type: 'jpg', size: jpeg.size, uri: URL.createObjectURL(jpeg) };
}

async function asPicked(file: File): Promise<PickedFile> {
  const { name, type, size } = file;
  // Browsers that can draw a HEIC photo make a JPEG of it, as phones do.
  const jpeg = /\.heic$/i.test(name) && (await draw(file));
  if (jpeg) return { name: renamed(name), type: 'jpg', size, uri: URL.createObjectURL(jpeg) };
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

export async function readBase64(uri: string) {
  const file = await (await fetch(uri)).blob();
  const reader = new FileReader();
  await new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
  const address = String(reader.result);
  return address.slice(address.indexOf(',') + 1);
}
