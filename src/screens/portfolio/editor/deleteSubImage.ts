import { ApiCall, isAnswered } from '@/core/api';

import { portfolioChanged } from '../changes';

export async function deleteSubImage(id: number, parent_id: number | undefined) {
  const reply = await ApiCall.deletePortfolioImageV2({ id, parent_id: parent_id!, children_deleted: true });
  // Without an answer it may be gone all the same.
  if (!isAnswered(reply) || reply.data.success) portfolioChanged();
  return reply;
}
