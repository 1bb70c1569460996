import { createListeners } from '@/core/listeners';
import type { SellerDetails } from '@/core/records';
import { sessionNumber } from '@/core/session';
import { actions } from '@/core/store';

interface Gate {
  showQuizModal: boolean;
  /** The seller has left the quiz with "Done" during this run of the app. */
  passedQuiz: boolean;
}

const closed: Gate = { showQuizModal: false, passedQuiz: false };

/** What the seller's newly fetched record makes of it. */
export function afterRefresh(
  gate: Gate,
  { is_visible, quiz }: Pick<SellerDetails, 'is_visible' | 'quiz'>,
): Gate {
  const isDue = is_visible === 0 && (quiz === 'start' || quiz === 'failed');
  if (isDue) return { ...gate, showQuizModal: true };
  return gate.passedQuiz ? gate : { ...gate, showQuizModal: false };
}

let gate = closed;
let session = sessionNumber();
const { subscribe, tell } = createListeners();

function change(next: Gate) {
  const closes = gate.showQuizModal && !next.showQuizModal;
  gate = next;
  tell();
  // The dashboard still shows an account that isn't live.
  if (closes) actions.reloadDashboard(true);
}

/** Whether the activation quiz lies over the app. */
export const quizGate = {
  isOpen: () => gate.showQuizModal && session === sessionNumber(),
  subscribe,
  check(seller: SellerDetails) {
    if (session === sessionNumber()) return change(afterRefresh(gate, seller));
    // Whoever has only just signed in, or registered, is on the way to something else: the quiz can wait
    // until the app is next opened.
    session = sessionNumber();
    gate = closed;
  },
  handleQuizModal: () => change({ showQuizModal: false, passedQuiz: true }),
};
