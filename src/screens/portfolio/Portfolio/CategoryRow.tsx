import type { ServiceCategory } from '@/core/records';
import { colors } from '@/core/theme';
import { CompleteCircleIcon, InstagramLogoIcon } from '@/icons';
import { categoryIcons, MenuRow } from '@/widgets';

interface Props extends ServiceCategory {
  /** Posts are neither too few nor enough. */
  isCounted: boolean;
  lack: string | undefined;
  onPress: () => void;
}

export const CategoryRow = ({ category_id, category_name, isCounted, lack, onPress }: Props) => (
  <MenuRow
    title={category_name}
    note={lack}
    {...(isCounted ? categoryIcons[category_id] : { icon: InstagramLogoIcon, size: 20 })}
    mark={
      isCounted && (
        <CompleteCircleIcon width={35} height={35} filledColor={lack ? colors.grayColorOne : colors.green} />
      )
    }
    onPress={onPress}
  />
);
