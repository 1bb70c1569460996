import { openSupport } from '@/core/helpers';
import { actions, useStore } from '@/core/store';
import { RefreshIcon, SpeechBubbleIcon, WarningIcon } from '@/icons';
import { Menu } from '@/widgets/sheet';

interface Props {
  /** Missing where the order can't be reported. */
  onReport?: () => void;
}

/** What the dots in the header open. */
export function OrderMenu({ onReport }: Props) {
  const isAsked = useStore((state) => state.showOrderConversationActionSheet);
  return (
    <Menu
      id="order_conversation_actionsheet"
      open={isAsked}
      onClosed={() => actions.showActionSheet(false)}
      entries={() => [
        { label: 'Refresh Messages', Icon: RefreshIcon, onPress: () => actions.reloadConversation(true) },
        onReport && { label: 'Report this Order', Icon: WarningIcon, onPress: onReport },
        { label: 'Support', Icon: SpeechBubbleIcon, onPress: openSupport },
      ]}
    />
  );
}
