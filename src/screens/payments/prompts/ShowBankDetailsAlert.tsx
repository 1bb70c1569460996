import { open } from '@/core/navigation';
import type { BankAccount } from '@/core/records';
import { useSeller } from '@/core/store';
import { lacksBankDetails } from '@/domain/bankDetails';
import { Banner } from '@/widgets';

interface Props {
  /** Missing until they are known. */
  paymentList: BankAccount[] | undefined;
  source: 'dashboard' | 'accounts';
}

/** Shows while a seller who is live can't be paid by bank. */
export function ShowBankDetailsAlert({ paymentList, source }: Props) {
  const isShown = useSeller(
    (seller) => seller?.is_visible === 1 && paymentList && lacksBankDetails(paymentList, seller.country_name),
  );
  const openDetails = () => open('AccountDetails', { scrollTo: 'bank_details' });
  return isShown ? (
    <Banner
      mark
      text="Your bank details are missing. Please provide your bank details. Ensure all information is accurate for proper documentation."
      action={source === 'dashboard' ? { label: 'Add Details', onPress: openDetails } : undefined}
    />
  ) : null;
}
