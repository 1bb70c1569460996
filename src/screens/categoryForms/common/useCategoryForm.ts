import { useForm } from '@/core/hooks';
import { useSeller, useServiceData } from '@/core/store';

/**
 * As `useForm`, for answers about a category. What is kept joins them once they are all there: what was emptied or
 * unticked would pass for what hasn't come yet.
 */
export function useCategoryForm<Answers extends object>(read: () => Answers, name: string, isThere = true) {
  const hasSeller = useSeller(Boolean);
  const hasServiceData = useServiceData(Boolean);
  return useForm(read, name, { isThere: hasSeller && hasServiceData && isThere });
}
