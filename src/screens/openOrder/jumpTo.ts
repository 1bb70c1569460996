import { actions, type ListState } from '@/core/store';
import { closeEditors } from '@/domain/orderEditors';

export type Tab = ListState['activeOrderConvTab'];

/** A change of tab ends whatever was being edited; whoever wants an editor opens it afterwards. */
export function jumpTo(tab: Tab) {
  actions.setActiveOrderConvTab(tab);
  closeEditors();
}
