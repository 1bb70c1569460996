import { useIsFocused } from '@react-navigation/native';

import { useTurn } from '@/core/hooks';
import { refreshSeller } from '@/core/refresh';

/** The seller may come back from a page on which they have changed their membership. */
export const useSellerOnReturn = () => useTurn(useIsFocused(), () => void refreshSeller());
