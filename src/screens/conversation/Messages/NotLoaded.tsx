import { EmptyState } from '@/widgets';

export const NotLoaded = ({ retry }: { retry: () => void }) => (
  <EmptyState
    title="This conversation couldn't be loaded"
    text="Please check your connection."
    onRetry={retry}
  />
);
