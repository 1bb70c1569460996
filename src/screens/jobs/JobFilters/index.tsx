import type { Jobs } from '../OpenJob/useJobs';

interface Props {
  jobs: Jobs;
  /** The filter button below the list opens the sheet, too. */
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
}

/** The bar that says how the list is narrowed, and the sheet that narrows it. Not there yet. */
export const JobFilters = (_: Props) => null;
