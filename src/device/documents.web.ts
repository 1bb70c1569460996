import { chooseFiles } from './browserFiles';
import type { PickedFile } from './pickedFile';

export const pickDocuments = (): Promise<PickedFile[] | undefined> => chooseFiles({ multiple: true });
