import { useState } from 'react';

import { extensionOf, imagesOf, viewerOf } from '../files';
import { AttachmentModal } from '../players';
import { screens } from '../screens';

import { OpenedFile, type Opened } from './OpenedFile';
import { SquareTile } from './SquareTile';

interface Props {
  arrayOfAttachments: string[];
  /** False where files that need a screen of their own don't open. */
  opensScreens?: boolean;
}

/** Square tiles, which the host places in its own row. */
export function ShowAttachment({ arrayOfAttachments, opensScreens = true }: Props) {
  const [opened, setOpened] = useState<Opened>();
  const [image, setImage] = useState<string>();
  const images = imagesOf(arrayOfAttachments);

  function show(link: string) {
    const viewer = viewerOf(link);
    if (viewer === 'gallery') return setImage(link);
    if (viewer === 'video' || viewer === 'audio') return setOpened({ link, as: viewer });
    const openScreen =
      viewer === 'calendar' ? undefined : screens[viewer === 'office' ? 'documents' : viewer];
    if (!openScreen) setOpened({ link, as: 'outside' });
    else if (opensScreens) openScreen(link);
  }

  return (
    <>
      {arrayOfAttachments.map((link, place) => (
        <SquareTile
          key={`${place} ${link}`}
          link={link}
          extension={extensionOf(link)}
          onPress={() => show(link)}
        />
      ))}
      <OpenedFile opened={opened} onClose={() => setOpened(undefined)} />
      {image !== undefined && (
        <AttachmentModal
          visibility
          arrayOfImages={images}
          index={images.indexOf(image)}
          closeAttachmentModal={() => setImage(undefined)}
        />
      )}
    </>
  );
}
