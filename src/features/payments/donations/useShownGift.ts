import { useEffect, useEffectEvent } from 'react';
import type { Fundraiser } from './contract';
import { noteShown } from './doDonate';

/** For what tells the user of their gifts to the open fundraiser, as a page opens. */
export function useShownGift(fundraiser: Fundraiser | null) {
  const note = useEffectEvent(() => fundraiser && noteShown(fundraiser));
  useEffect(() => void note(), []);
}
