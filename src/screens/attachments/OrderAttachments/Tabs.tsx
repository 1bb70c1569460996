import { useState } from 'react';

import { ApiCall, rowsOf, type Id } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { KeptPage } from '@/widgets';

import { QlyVideo } from '../players';
import { VideoTile } from '../VideoTile';

import { AudioList } from './AudioList';
import { FilesList } from './FilesList';
import { ImageList } from './ImageList';
import { MediaGrid } from './MediaGrid';
import { sortAttachments, type Kind } from './rules';
import { TabBar } from './TabBar';
import { TabPage } from './TabPage';

function VideoList({ data }: { data: string[] }) {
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

const lists = { images: ImageList, videos: VideoList, audios: AudioList, files: FilesList };

interface Props {
  orderId: Id;
  shortName: string;
}

export function Tabs({ orderId, shortName }: Props) {
  const [active, setActive] = useState<Kind>('images');
  // A tab is built when it is first shown, and kept from then on.
  const [built, setBuilt] = useState<Kind[]>(['images']);

  const { data, state, reload } = useLoad(
    async () => {
      const messages = rowsOf(await ApiCall.getOrderAttachments(orderId));
      return messages && sortAttachments(messages);
    },
    { of: orderId },
  );

  const show = (kind: Kind) => {
    setActive(kind);
    if (!built.includes(kind)) setBuilt([...built, kind]);
  };

  return (
    <>
      <TabBar active={active} onChange={show} />
      {built.map((kind) => {
        const List = lists[kind];
        return (
          <KeptPage key={kind} shown={kind === active}>
            <TabPage
              kind={kind}
              shortName={shortName}
              files={data?.[kind]}
              state={state}
              reload={reload}
              List={List}
            />
          </KeptPage>
        );
      })}
    </>
  );
}
