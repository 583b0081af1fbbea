import { useEffect, useEffectEvent, useState } from 'react';
import type { Fundraiser } from './contract';
import { getUnanswered, noteShown } from './doDonate';

/** For what tells the user of their gifts to the open fundraiser, as a page opens; nothing until that has loaded. */
export function useShownGift(fundraiser: Fundraiser | null) {
  const [earlier] = useState(getUnanswered);
  const isShown = fundraiser !== null;
  // A gift that was lost since then is none that the user has seen counted.
  const note = useEffectEvent(() => fundraiser && earlier && noteShown(fundraiser, earlier));
  useEffect(() => {
    if (isShown) note();
  }, [isShown]);
}
