import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { LoadStatus } from '@/core/state/Load';
import { FailedState } from './FailedState';
import { LoadingSpinner } from './LoadingSpinner';

/** What the kit reads of a `Load`. */
export interface Loadable {
  status: LoadStatus;
  error?: unknown;
  retry: () => void;
}

interface Props<Data> {
  load: Loadable & { data?: Data };
  /** Shown while loading, usually a `Skeleton`; by default the edition's spinner. */
  placeholder?: ReactNode;
  /** The content, or a function that draws it from the load's answer. */
  children: ReactNode | ((data: Data) => ReactNode);
}

/** Shows the placeholder while loading, the failure with a retry button, or the content. */
export const LoadState = observer(function LoadState<Data>({ load, placeholder, children }: Props<Data>) {
  if (load.status === 'loading') return placeholder ?? <LoadingSpinner isFetching />;
  if (load.status === 'ready') {
    if (typeof children !== 'function') return children;
    if (load.data !== undefined) return children(load.data);
  }
  // A server may also say that all went well, and send nothing.
  return <FailedState error={load.error} onRetry={() => load.retry()} />;
});
