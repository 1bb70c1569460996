import { PlusIcon } from '@/icons';
import { AddButton } from '@/widgets';
import { Menu, showSheet } from '@/widgets/sheet';

import type { Editor } from './useQuoteEditor';

const SHEET = 'add_document_sheet';

export const AddDocument = ({ add }: Pick<Editor, 'add'>) => (
  <>
    <AddButton label="Add Quote or Invoice" onPress={() => showSheet(SHEET)} />
    <Menu
      id={SHEET}
      entries={() => [
        { label: 'Add Invoice', Icon: PlusIcon, onPress: () => add('invoice') },
        { label: 'Add Quote', Icon: PlusIcon, onPress: () => add('quote') },
      ]}
    />
  </>
);
