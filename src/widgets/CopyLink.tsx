import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { copyAndTell } from '@/core/helpers';
import { colors, layoutStyles } from '@/core/theme';
import { CopyIcon } from '@/icons';

import { Pressable } from './Pressable';

interface Props {
  label: string;
  link: string;
  /** How many characters of the link are shown. */
  length: number;
  onCopied?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A link of the seller's own, to be copied with one press. */
export function CopyLink({ label, link, length, onCopied, style }: Props) {
  const copy = async () => {
    if (await copyAndTell(link, 'Profile Link Copied to Clipboard')) onCopied?.();
  };

  const seen = `${link.slice(0, length)}...`;

  return (
    <Pressable
      accessibilityRole="button"
      // Whoever speaks to the phone says what they see.
      accessibilityLabel={`${label}: ${seen}`}
      onPress={() => void copy()}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={styles.address}>
        {`${seen} `}
      </Text>
      <CopyIcon width={18} height={18} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    gap: 4,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 7.5,
    backgroundColor: colors.bgQuinary,
  },
  address: { ...layoutStyles.regularTxtExtraSmall, flexShrink: 1 },
  pressed: { backgroundColor: colors.secondaryPrimary },
});
