import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { CheckFilledRoundIcon } from '@/icons';
import { shortNameOf } from '@/screens/attachments';
import { Pressable, QlyImage } from '@/widgets';

interface Props {
  link: string;
  chosen: boolean;
  onPress: () => void;
}

export const PictureChoice = ({ link, chosen, onPress }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={shortNameOf(link)}
    aria-checked={chosen}
    onPress={onPress}
  >
    <QlyImage url={link} style={[styles.picture, chosen && styles.chosen]} />
    {chosen && (
      <View style={styles.tick}>
        <CheckFilledRoundIcon width={22} height={22} filledColor={colors.primary} />
      </View>
    )}
    <Text numberOfLines={1} style={styles.name}>{`${shortNameOf(link).slice(0, 7)}...`}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  picture: { width: 80, height: 80, borderRadius: 10 },
  chosen: { borderWidth: 2, borderColor: colors.primary },
  tick: { position: 'absolute', top: -7, right: -7, borderRadius: 11, backgroundColor: colors.white },
  name: { ...layoutStyles.regularTxtExtraSmall, width: 80, textAlign: 'center' },
});
