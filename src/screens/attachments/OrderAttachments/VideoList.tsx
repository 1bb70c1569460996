import { useState } from 'react';

import { QlyVideo } from '../players';
import { VideoTile } from '../VideoTile';

import { MediaGrid } from './MediaGrid';

export function VideoList({ data }: { data: string[] }) {
  const [link, setLink] = useState<string>();

  return (
    <>
      {/* Phones decode only so many videos at a time. */}
      <MediaGrid data={data} onOpen={setLink} drawDistance={0}>
        {(video) => <VideoTile link={video} />}
      </MediaGrid>
      {link && <QlyVideo link={link} visible closeVideoModal={() => setLink(undefined)} />}
    </>
  );
}
