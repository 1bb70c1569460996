import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { dayjs, daysSince, momentText, serverDate } from '@/core/dates';
import { storage } from '@/device/storage';

const KEY = 'stripeRestrictPopUpDate';

/** The dialog about a restricted payout account comes with a visit of the screen, once in 24 hours. */
export function useRestrictedPopup(isRestricted: boolean | undefined) {
  const [isOpen, setOpen] = useState<boolean>();
  const focused = useIsFocused();

  useEffect(() => {
    if (!isRestricted || !focused) return;
    void storage.get(KEY).then((stored) => {
      const seen = serverDate(stored);
      const isDue = !seen || daysSince(seen, new Date()) >= 1;
      setOpen((now) => isDue || Boolean(now));
    });
  }, [isRestricted, focused]);

  return {
    /** Whether it comes. Until then, what comes after it has to wait. */
    isKnown: isRestricted === false || isOpen !== undefined,
    dialog: {
      visible: Boolean(isRestricted && isOpen),
      onSeen: () => void storage.set(KEY, momentText(dayjs())),
      closeModal: () => setOpen(false),
    },
  };
}
