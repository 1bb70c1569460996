import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiCall, rowsOf, type Id } from '@/core/api';
import { useLoad } from '@/core/hooks';

import { AudioList } from './AudioList';
import { FilesList } from './FilesList';
import { ImageList } from './ImageList';
import { sortAttachments, type Kind, type Sorted } from './rules';
import { TabBar } from './TabBar';
import { TabPage } from './TabPage';
import { VideoList } from './VideoList';

const lists = { images: ImageList, videos: VideoList, audios: AudioList, files: FilesList };

interface Props {
  /** Not there yet when the conversation below is still loading. */
  orderId: Id | undefined;
  shortName: string;
}

export function Tabs({ orderId, shortName }: Props) {
  const [sorted, setSorted] = useState<Sorted>(() => sortAttachments([]));
  const [active, setActive] = useState<Kind>('images');
  // A tab is built when it is first shown, and kept from then on.
  const [built, setBuilt] = useState<Kind[]>(['images']);

  const { state, refreshing, reload } = useLoad(
    async ({ goesOn }) => {
      if (orderId === undefined) return 'empty';
      const messages = rowsOf(await ApiCall.getOrderAttachments(orderId));
      if (!messages) return 'failed';
      if (goesOn()) setSorted(sortAttachments(messages));
      return undefined;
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
              isEmpty={!sorted[kind].length}
              state={orderId === undefined ? 'loading' : state}
              retrying={refreshing}
              onRetry={reload}
            >
              <List data={sorted[kind]} />
            </TabPage>
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
