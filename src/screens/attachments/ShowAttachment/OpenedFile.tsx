import { BrowserConfirmation } from '@/widgets';

import { openOutside } from '../openOutside';
import { QlyAudio, QlyVideo } from '../players';

export interface Opened {
  link: string;
  as: 'video' | 'audio' | 'outside' | 'download';
}

interface Props {
  opened: Opened | undefined;
  onClose: () => void;
}

/** The player or question of the file that was tapped last. */
export function OpenedFile({ opened, onClose }: Props) {
  if (!opened) return null;
  const { link, as } = opened;
  if (as === 'video') return <QlyVideo key={link} link={link} visible closeVideoModal={onClose} />;
  if (as === 'audio') return <QlyAudio key={link} link={link} visible closeAudioModal={onClose} />;
  return (
    <BrowserConfirmation
      visibility
      txtToShow={as === 'download' ? 'download this attachment' : undefined}
      update={(answer) => {
        if (answer !== 'nothing') openOutside(link);
        onClose();
      }}
    />
  );
}
