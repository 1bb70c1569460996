import { openSupport } from '@/core/helpers';
import { actions, useStore } from '@/core/store';
import { RefreshIcon, SpeechBubbleIcon, WarningIcon } from '@/icons';
import { useOpenOrder } from '@/screens/openOrder';
import { Menu } from '@/widgets/sheet';

interface Props {
  /** Loads the messages anew. */
  refresh: () => unknown;
  /** Missing where the order can't be reported. */
  onReport?: () => void;
}

/** What the dots in the header open. */
export function OrderMenu({ refresh, onReport }: Props) {
  const { reload } = useOpenOrder();
  const isAsked = useStore((state) => state.showOrderConversationActionSheet);

  function refreshMessages() {
    void refresh();
    // Whoever presses this may be waiting for what they have just paid for.
    actions.setPlanPurchasedFromWebview(true);
    void reload();
  }

  return (
    <Menu
      id="order_conversation_actionsheet"
      open={isAsked}
      onClosed={() => actions.showActionSheet(false)}
      entries={() => [
        { label: 'Refresh Messages', Icon: RefreshIcon, onPress: refreshMessages },
        onReport && { label: 'Report this Order', Icon: WarningIcon, onPress: onReport },
        { label: 'Support', Icon: SpeechBubbleIcon, onPress: openSupport },
      ]}
    />
  );
}
