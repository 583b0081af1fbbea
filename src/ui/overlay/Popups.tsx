import { Children, type PropsWithChildren } from 'react';
import { PopupBoundary } from './PopupBoundary';

/** Around the popups of a screen: one that throws before it even opens leaves the screen and the others. */
export function Popups({ children }: PropsWithChildren) {
  return Children.map(children, (popup) => <PopupBoundary>{popup}</PopupBoundary>);
}
