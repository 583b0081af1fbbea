import { createContext, type PropsWithChildren } from 'react';
import { Boundary } from '../states/Boundary';
import { useWasScreenInView } from './screenInView';

/** Clears the flag of the popup around, if it is drawn in a `PopupBoundary`. */
export const PopupFailure = createContext<(() => void) | undefined>(undefined);

/**
 * Around a popup that waits its turn: one that cannot be drawn clears its flag, which would hold back the others.
 * It is mounted when its screen is in view, so that nothing counts as seen before.
 */
export function PopupBoundary({ onFailed, children }: PropsWithChildren<{ onFailed?: () => void }>) {
  const isDue = useWasScreenInView();
  return (
    <Boundary tag="drawPopup" onFailed={() => onFailed?.()}>
      <PopupFailure value={onFailed}>{isDue && children}</PopupFailure>
    </Boundary>
  );
}
