import { useEffect, useState } from 'react';

/** The time in milliseconds, read anew after each period while `on` holds. */
export function useClock(period: number, on = true) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!on) return;
    const timer = setInterval(() => setNow(Date.now()), period);
    return () => clearInterval(timer);
  }, [period, on]);
  return now;
}
