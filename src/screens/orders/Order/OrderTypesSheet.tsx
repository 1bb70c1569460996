import { useState } from 'react';
import { Pressable, Text } from 'react-native';

import type { OrderSummary } from '@/core/records';
import { useSeller, useStore } from '@/core/store';
import { actionSheetStyles } from '@/core/theme';
import { Sheet, SheetClose, SheetScroll } from '@/widgets/sheet';

import { choicesOf, type Group } from '../rules';

export const ORDER_TYPES_SHEET = 'order_types_sheet';

interface Props {
  orders: OrderSummary[];
  onChoose: (group: Group) => void;
}

function Choices({ orders, onChoose }: Props) {
  // The sheet takes a moment to leave: a second touch isn't another choice.
  const [chosen, setChosen] = useState(false);
  const statuses = useStore((state) => state.orderStatusList);
  const role = useSeller((seller) => seller?.seller_role);
  return choicesOf(statuses, orders, role).map(({ group, label }) => (
    <Pressable
      key={group.key}
      accessibilityRole="button"
      disabled={chosen}
      onPress={() => {
        setChosen(true);
        onChoose(group);
      }}
    >
      <Text style={actionSheetStyles.leadsActionSheetText}>{label}</Text>
    </Pressable>
  ));
}

export function OrderTypesSheet({ orders, onChoose }: Props) {
  return (
    <Sheet id={ORDER_TYPES_SHEET}>
      {(_, close) => (
        <>
          <SheetClose onPress={close} />
          <SheetScroll contentContainerStyle={actionSheetStyles.actionSheetContainer}>
            <Choices
              orders={orders}
              onChoose={(group) => {
                onChoose(group);
                void close();
              }}
            />
          </SheetScroll>
        </>
      )}
    </Sheet>
  );
}
