import type { OrderSummary } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { Menu } from '@/widgets/sheet';

import { choicesOf, type Group } from '../rules';

export const ORDER_TYPES_SHEET = 'order_types_sheet';

interface Props {
  orders: OrderSummary[];
  shown: Group;
  onChoose: (group: Group) => void;
}

export function OrderTypesSheet({ orders, shown, onChoose }: Props) {
  const statuses = useStore((state) => state.orderStatusList);
  const role = useSeller((seller) => seller?.seller_role);
  return (
    <Menu
      id={ORDER_TYPES_SHEET}
      label="Orders to show"
      entries={() =>
        choicesOf(statuses, orders, role).map(({ group, label }) => ({
          label,
          current: group.key === shown.key,
          onPress: () => onChoose(group),
        }))
      }
    />
  );
}
