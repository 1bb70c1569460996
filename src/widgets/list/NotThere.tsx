import type { ReactElement, ReactNode } from 'react';

import type { LoadState } from '@/core/hooks';

import { EmptyPage } from '../EmptyPage';
import { EmptyState } from '../EmptyState';
import { Loader } from '../Loader';

interface Props {
  state: LoadState;
  reload: () => unknown;
  /** Stands here while nothing is known yet. */
  placeholder?: ReactElement;
  /** What couldn't be loaded. */
  failed?: string;
  /** Null where there is no room for one. */
  picture?: ReactNode;
}

/** In place of what `useLoad` hasn't got: `if (!job.data) return <NotThere {...job} />;` */
export function NotThere({
  state,
  reload,
  placeholder,
  failed = 'This page could not be loaded.',
  picture,
}: Props) {
  if (state !== 'failed') return placeholder ?? <Loader />;
  const State = picture === null ? EmptyState : EmptyPage;
  return (
    <State
      title={failed}
      text="Check your connection and try again."
      picture={picture}
      onRetry={() => void reload()}
    />
  );
}
