import { colors } from '@/core/theme';
import { CopyIcon } from '@/icons';
import { IconButton } from '@/widgets';

/** `what` is read out: "Copy " and what it copies. */
export const CopyButton = ({ what, onPress }: { what: string; onPress: () => void }) => (
  <IconButton label={`Copy ${what}`} onPress={onPress}>
    <CopyIcon width={16} height={16} filledColor={colors.secondaryBlack} />
  </IconButton>
);
