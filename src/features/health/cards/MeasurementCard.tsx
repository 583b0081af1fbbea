/*
 * Picks the card component for a name and marks the app as holding unfinished input for as long as
 * the card is mounted.
 */
import { type FunctionComponent, useEffect } from 'react';
import { useRootStore } from '@/core/rootStore';
import { IntenseActivityCard } from '../activity/IntenseActivityCard';
import { ArticlesCard } from '../articles/ArticlesCard';
import { NutritionCard } from '../nutrition/NutritionCard';
import { SleepCard } from '../sleep/SleepCard';
import { StepsCard } from '../steps/StepsCard';
import { WaterCard } from '../water/WaterCard';
import { BmiCard } from '../weight/BmiCard';
import type { CardProps } from './CardFrame';
import type { CardName } from './cardTables';

/**
 * The Record type makes the compiler demand a component for a newly added card name.
 */
const cards: Record<CardName, FunctionComponent<CardProps>> = {
  intenseActivityCard: IntenseActivityCard,
  sleepCard: SleepCard,
  articlesCard: ArticlesCard,
  bmiCard: BmiCard,
  waterCard: WaterCard,
  stepsCard: StepsCard,
  nutritionCard: NutritionCard,
};

export function MeasurementCard({ name, closeCard }: { name: CardName } & CardProps) {
  const Card = cards[name];
  const { unfinished } = useRootStore();
  // It may hold an entry that is not sent yet.
  useEffect(() => {
    // The table itself serves as the key: it is one constant object, so the cleanup removes
    // exactly what was added here, whichever card is shown.
    unfinished.add(cards);
    return () => unfinished.delete(cards);
  }, [unfinished]);
  return <Card closeCard={closeCard} />;
}
