import { ApiCall, recordOf, type Id } from '@/core/api';
import type { Found, StepsRun } from '@/core/hooks';
import type { Job } from '@/core/records';
import { refreshImageCounts, refreshPackages, refreshSeller, refreshServiceData } from '@/core/refresh';
import { actions, getSeller, getServiceData, getState, type ListState } from '@/core/store';
import { mayHoldBack, awaitPayoutCheck } from '@/domain/payoutAccount';
import { loadBought } from '@/domain/purchase';
import { needsPackages } from '@/domain/tiers';

export interface Facts {
  /** Null is one that the server doesn't have any more. */
  job: Job | null;
}

export const fetchJob = async (id: Id) => recordOf(await ApiCall.getJobsDetails(id));

/** Whether it is known what the seller may read of a job. */
export const knowsMembership = ({ sellerDetails: [seller], subscriptionDetails }: ListState) =>
  seller !== undefined && (!needsPackages(seller.subscription_role) || subscriptionDetails.length > 0);

/** Whether it is known already what stands between the seller and any job. */
export const knowsGates = ({ sellerDetails: [seller], sellerImagesCount, ...state }: ListState) =>
  sellerImagesCount !== undefined &&
  (state.isStripeAccountCompleted.jobs !== undefined || !mayHoldBack(seller));

/** Everything but the job that decides what the seller may do with it. */
async function loadRecords(hasBought: boolean) {
  const counts = refreshImageCounts();
  if (!getServiceData()) void refreshServiceData();
  const seller = (!hasBought && getSeller()) || (await refreshSeller());
  if (!seller) return false;
  const [images, packages] = await Promise.all([
    counts,
    knowsMembership(getState()) || refreshPackages(),
    awaitPayoutCheck('JobDetails'),
  ]);
  return Boolean(images && packages);
}

/** Loads a job and what decides about it. */
export const loadJob = (id: Id, run: StepsRun<Facts>) =>
  loadBought(run, async (mayBeBought) => {
    const found = await loadOnce(id, mayBeBought, run);
    if (mayBeBought && found !== 'failed' && run.goesOn()) actions.reloadJobList(true);
    return found;
  });

async function loadOnce(id: Id, hasBought: boolean, { tell }: StepsRun<Facts>): Promise<Found> {
  const [job, recordsAreThere] = await Promise.all([
    fetchJob(id).then((found) => {
      if (found !== undefined) tell({ job: found });
      return found;
    }),
    loadRecords(hasBought),
  ]);
  return job === undefined || !recordsAreThere ? 'failed' : 'there';
}
