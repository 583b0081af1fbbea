import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';
import type { CardName, CardStep } from '@/features/health/cards/cardTables';

const SPACE_BELOW = 12;
/** The chosen circle stays in sight above even a very long card. */
const SPACE_ABOVE = 90;

/**
 * Scrolls the page to a card that has just opened, moved to another step or folded up a saved meal, and back to the ring
 * when it closes.
 */
export function useCardInView(openCard: CardName | undefined, step: CardStep, mealSaves: number) {
  const scroll = useRef<ScrollViewInstance>(null);
  const frameHeight = useRef(0);
  const shownCard = useRef<string>(undefined);

  useEffect(() => {
    if (openCard || !shownCard.current) return;
    shownCard.current = undefined;
    scroll.current?.scrollTo({ y: 0 });
  }, [openCard]);

  function onCardLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A step that grows while it is used must not move the page under the finger.
    const card = `${openCard}-${step}-${mealSaves}`;
    if (shownCard.current === card) return;
    shownCard.current = card;
    const toItsEnd = layout.y + layout.height + SPACE_BELOW - frameHeight.current;
    scroll.current?.scrollTo({ y: Math.max(0, Math.min(toItsEnd, layout.y - SPACE_ABOVE)) });
  }

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    frameHeight.current = layout.height;
  }

  return { scrollProps: { ref: scroll, onLayout }, onCardLayout };
}
