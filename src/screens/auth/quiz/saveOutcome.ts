import { accepted, ApiCall } from '@/core/api';
import { refreshSeller } from '@/core/refresh';
import { sessionNumber } from '@/core/session';
import { actions } from '@/core/store';

/** The server needs a moment to make the profile live. */
const SETTLING = 500;

export async function saveOutcome(quiz: 'passed' | 'failed') {
  const session = sessionNumber();
  const saved = accepted(await ApiCall.updateQuiz({ quiz }));
  setTimeout(() => {
    if (session !== sessionNumber()) return;
    void refreshSeller();
    if (!saved || quiz !== 'passed') return;
    actions.reloadJobList(true);
    actions.reloadProfile(true);
  }, SETTLING);
  return saved;
}
