import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { QlyImage } from '@/widgets';

import { AttachmentModal } from '../players';

import { MediaGrid } from './MediaGrid';

export function ImageList({ data }: { data: string[] }) {
  const [shown, setShown] = useState<number>();

  return (
    <>
      <MediaGrid data={data} onOpen={(_, place) => setShown(place)}>
        {(link) => <QlyImage url={link} style={styles.picture} />}
      </MediaGrid>
      {shown !== undefined && (
        <AttachmentModal
          visibility
          arrayOfImages={data}
          index={shown}
          closeAttachmentModal={() => setShown(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1 } });
