import { StyleSheet } from 'react-native';

import { back } from '@/core/navigation';
import { BackButton as Arrow } from '@/widgets';

/** These screens have no header: the arrow stands in the page itself. */
export const BackButton = () => <Arrow onPress={back} style={styles.corner} />;

const styles = StyleSheet.create({ corner: { alignSelf: 'flex-start' } });
