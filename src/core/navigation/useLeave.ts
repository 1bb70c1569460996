import { back } from './open';
import { useIsHere } from './useIsHere';

/**
 * Gives what goes back once something is done, unless the seller has left the screen meanwhile, or it has turned to
 * another order or job.
 */
export function useLeave() {
  const isHere = useIsHere();
  return () => {
    if (isHere()) back();
  };
}
