import { readBase64 } from '@/device/photos';
import type { PickedFile } from '@/device/pickedFile';

export interface Picture {
  /** Where it is: an address of the server, or a file of the device. */
  uri: string;
  /** Only a picture that was chosen here has one, and only such a picture is sent. */
  file?: PickedFile;
}

/** One that the server holds, if it has an address. */
export const storedPicture = (address: string | null | undefined): Picture | undefined =>
  address ? { uri: address } : undefined;

/** A newly chosen picture as the server takes it: the base64 text of a JPEG. Nothing for any other. */
export const readPicture = async (picture: Picture | undefined): Promise<string | undefined> =>
  picture?.file && readBase64(picture.file.uri);
