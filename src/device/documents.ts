import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

import type { PickedFile } from './pickedFile';

/** Any files of the device; nothing when the seller turns back. */
export async function pickDocuments(): Promise<PickedFile[] | undefined> {
  const { assets } = await getDocumentAsync({ multiple: true });
  return assets?.map(({ name, mimeType = '', size, uri }) => ({
    name,
    type: mimeType,
    size: size ?? new File(uri).size,
    uri,
  }));
}
