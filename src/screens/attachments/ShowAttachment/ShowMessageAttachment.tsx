import { useState } from 'react';

import { platform } from '@/device/platform';

import { extensionOf, linksOf, viewerOf, withoutMarker } from '../files';
import { openOutside } from '../openOutside';
import { screens } from '../screens';

import { MessageFile } from './MessageFile';
import { OpenedFile, type Opened } from './OpenedFile';

interface Props {
  /** The message's `chat_img`. */
  attachment: string;
  /** Opens the conversation's gallery (`AttachmentModal`) at this picture. */
  updateImgIndex: (link: string) => void;
}

/** The files of one message, under one another. */
export function ShowMessageAttachment({ attachment, updateImgIndex }: Props) {
  const [opened, setOpened] = useState<Opened>();

  return (
    <>
      {linksOf(attachment).map((link, place) => {
        const extension = extensionOf(withoutMarker(link));
        const viewer = viewerOf(link, extension);

        const show = () => {
          if (viewer === 'gallery') return updateImgIndex(link);
          if (viewer === 'video' || viewer === 'audio') return setOpened({ link, as: viewer });
          if (viewer === 'calendar' && platform === 'ios') return openOutside(link);
          const openScreen = screens[viewer];
          if (openScreen) openScreen(link);
          else setOpened({ link, as: 'outside' });
        };

        return (
          <MessageFile
            key={`${place} ${link}`}
            link={link}
            extension={extension}
            viewer={viewer}
            onPress={show}
            // The device takes a calendar file over as soon as it is opened.
            onDownload={viewer === 'calendar' ? undefined : () => setOpened({ link, as: 'download' })}
          />
        );
      })}
      <OpenedFile opened={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}
