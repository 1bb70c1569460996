/*
 * Saves the quiz outcome on the server and refreshes the seller afterwards, telling the caller
 * whether the saving worked.
 */
import { ApiCall } from '@/core/api';
import type { Once } from '@/core/hooks';
import { refreshSeller } from '@/core/refresh';
import { inSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { actions } from '@/core/store';

/** The server needs a moment to make the profile live. */
const SETTLING = 500;

export async function saveOutcome(once: Once, quiz: 'passed' | 'failed') {
  const saved = await once({
    content: quiz,
    isRepeatable: true,
    write: () => ApiCall.updateQuiz({ quiz }),
    async hasArrived() {
      const now = await refreshSeller();
      // Compares with the freshly loaded seller, so an outcome already stored counts as arrived.
      return now && now.quiz === quiz;
    },
  });
  void inSession(sleep(SETTLING)).then(() => {
    void refreshSeller();
    // Only a saved pass changes what the jobs and profile show.
    if (!saved || quiz !== 'passed') return;
    actions.reloadJobList(true);
    actions.reloadProfile(true);
  });
  return saved !== undefined;
}
