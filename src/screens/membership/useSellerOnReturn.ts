import { useIsFocused } from '@react-navigation/native';

import { useOnTrue } from '@/core/hooks';
import { refreshSeller } from '@/core/refresh';

/** The seller may come back from a page on which they have changed their membership. */
export const useSellerOnReturn = () => useOnTrue(useIsFocused(), () => void refreshSeller());
