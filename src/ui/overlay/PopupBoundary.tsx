import { createContext, type PropsWithChildren } from 'react';
import { Boundary } from '../states/Boundary';

/** Clears the flag of the popup around, if it is drawn in a `PopupBoundary`. */
export const PopupFailure = createContext<(() => void) | undefined>(undefined);

/** Around a popup that waits its turn: one that cannot be drawn clears its flag, which would hold back the others. */
export function PopupBoundary({ onFailed, children }: PropsWithChildren<{ onFailed?: () => void }>) {
  return (
    <Boundary tag="drawPopup" onFailed={() => onFailed?.()}>
      <PopupFailure value={onFailed}>{children}</PopupFailure>
    </Boundary>
  );
}
