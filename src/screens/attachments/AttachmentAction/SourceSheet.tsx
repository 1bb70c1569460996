import { platform } from '@/device/platform';
import { Menu } from '@/widgets/sheet';

import type { Host } from './host';
import type { Uploads } from './uploads';
import { usePicking } from './usePicking';

export const sheetOf = (source: string) => `attachments_actionsheet_${source}`;

/** Asks where to take files from. */
export function SourceSheet({ host, uploads }: { host: Host; uploads: Uploads }) {
  const { openCamera, attachImages, selectFile } = usePicking(host, uploads);
  const hasPhotos = platform === 'ios';
  return (
    <Menu
      id={sheetOf(host.source)}
      entries={() => [
        { label: 'Open Camera', onPress: openCamera },
        hasPhotos && { label: 'Attach Photos', onPress: attachImages },
        { label: hasPhotos ? 'Attach Document' : 'Attach Photos/Document', onPress: selectFile },
      ]}
    />
  );
}
