import { useReducer } from 'react';
import { useOnReturn } from '@/navigation/focus';

/** Draws again when the user comes back: "3 hours ago" is not true the next morning. */
export function useTimePassing(): void {
  const [, redraw] = useReducer((draws: number) => draws + 1, 0);
  useOnReturn(redraw);
}
