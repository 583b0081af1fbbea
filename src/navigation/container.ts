import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The handle on the mounted navigators. Features use `actions.ts` instead. */
export const container = createNavigationContainerRef<ParamListBase>();

/** What tells the screen or tab in view from every other, also of the same route. */
export const getScreenKey = () => (container.isReady() ? container.getCurrentRoute()?.key : undefined);

const waiting: (() => void)[] = [];

/** Runs a move now, or as soon as the navigators are mounted. */
export function whenReady(move: () => void) {
  if (container.isReady()) move();
  else waiting.push(move);
}

/** Runs, in order, the moves that were asked for before the navigators were mounted. */
export function runWaitingMoves() {
  for (const move of waiting.splice(0)) move();
}
