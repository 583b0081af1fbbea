import { useState } from 'react';
import { OneAtATime } from './OneAtATime';

/** A `OneAtATime` for a screen that needs no store. The first `work` is kept, so give it all it needs through `run`. */
export function useOneAtATime<Result, Args extends unknown[]>(tag: string, work: (...args: Args) => Promise<Result>) {
  const [action] = useState(() => new OneAtATime(tag, work));
  return action;
}
