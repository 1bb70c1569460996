import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiCall, rowsOf, type Id } from '@/core/api';
import { useLoad } from '@/core/hooks';

import { AudioList } from './AudioList';
import { FilesList } from './FilesList';
import { ImageList } from './ImageList';
import { sortAttachments, type Kind } from './rules';
import { TabBar } from './TabBar';
import { TabPage } from './TabPage';
import { VideoList } from './VideoList';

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
          <View key={kind} style={kind === active ? styles.page : styles.hidden}>
            <TabPage
              kind={kind}
              shortName={shortName}
              files={data?.[kind]}
              state={state}
              reload={reload}
              List={List}
            />
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
