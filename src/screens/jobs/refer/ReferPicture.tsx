import { StyleSheet } from 'react-native';

import { config } from '@/core/config';
import { QlyImage } from '@/widgets';

export const ReferPicture = ({ file }: { file: string }) => (
  <QlyImage url={`${config.assetsUrl}/static/${file}`} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 120, height: 150, borderWidth: 0 },
});
