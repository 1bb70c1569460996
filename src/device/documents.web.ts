import { chooseFiles } from './browserFiles';
import type { PickedFile } from './pickedFile';

export const pickDocuments = (): Promise<PickedFile[] | undefined> => chooseFiles({ multiple: true });

/** The dialog has done it already, where the browser can. */
export const asJpeg = async (file: PickedFile): Promise<PickedFile> => file;
