import { createContext, useContext, useEffectEvent, useLayoutEffect } from 'react';

interface Card {
  /** Keeps it open, and gives what ends that. */
  hold: () => () => void;
  /** Calls this when the seller gives up what they have begun there, and gives what takes it back. */
  onGiveUp: (run: () => void) => () => void;
  giveUp: () => void;
}

const nothing = () => {};

/** What stands in a dialog tells its card. Elsewhere nobody listens. */
export const CardContext = createContext<Card>({
  hold: () => nothing,
  onGiveUp: () => nothing,
  giveUp: nothing,
});

/** While something is being sent nothing closes its card. */
export function useHeldCard(isSending: boolean) {
  const { hold } = useContext(CardContext);
  useLayoutEffect(() => (isSending ? hold() : undefined), [hold, isSending]);
}

/** The cross and "Cancel" of a card give up what was begun in it; the system's back only closes it. */
export function useGivenUp(run: () => void) {
  const { onGiveUp } = useContext(CardContext);
  const latest = useEffectEvent(run);
  useLayoutEffect(() => onGiveUp(() => latest()), [onGiveUp]);
}
