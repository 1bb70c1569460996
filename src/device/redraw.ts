import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedFile } from './pickedFile';

/** A JPEG of a picture in another form. */
export async function redrawAsJpeg(photo: PickedFile): Promise<PickedFile> {
  try {
    const source = ImageManipulator.manipulate(photo.uri);
    const image = await source.renderAsync();
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
    [image, source].forEach((each) => each.release());
    return { ...photo, name: photo.name.replace(/\.\w+$/, '.jpg'), type: 'jpg', uri };
  } catch {
    // Older phones can't read all of them. Others may.
    return photo;
  }
}
