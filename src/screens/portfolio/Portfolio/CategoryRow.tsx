import type { ServiceCategory } from '@/core/records';
import { colors } from '@/core/theme';
import { CompleteCircleIcon } from '@/icons';
import { MenuRow } from '@/widgets';

import { categoryIcons } from './icons';

interface Props extends ServiceCategory {
  /** Posts are neither too few nor enough. */
  isCounted: boolean;
  lack: string | undefined;
  onPress: () => void;
}

export function CategoryRow({ category_id, category_name, isCounted, lack, onPress }: Props) {
  const [icon, size] = categoryIcons[category_id] ?? [];

  return (
    <MenuRow
      title={category_name}
      note={lack}
      icon={icon}
      size={size}
      mark={
        isCounted && (
          <CompleteCircleIcon
            width={35}
            height={35}
            filledColor={lack ? colors.grayColorOne : colors.green}
          />
        )
      }
      onPress={onPress}
    />
  );
}
