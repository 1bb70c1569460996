import { accepted, ApiCall } from '@/core/api';
import { refreshSeller } from '@/core/refresh';
import { inSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { actions } from '@/core/store';

/** The server needs a moment to make the profile live. */
const SETTLING = 500;

export async function saveOutcome(quiz: 'passed' | 'failed') {
  const saved = accepted(await ApiCall.updateQuiz({ quiz }));
  void inSession(sleep(SETTLING)).then(() => {
    void refreshSeller();
    if (!saved || quiz !== 'passed') return;
    actions.reloadJobList(true);
    actions.reloadProfile(true);
  });
  return saved;
}
