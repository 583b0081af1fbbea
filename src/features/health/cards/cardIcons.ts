import brain from 'fluentui-emoji/icons/flat/brain.svg';
import moon from 'fluentui-emoji/icons/flat/crescent-moon.svg';
import droplet from 'fluentui-emoji/icons/flat/droplet.svg';
import salad from 'fluentui-emoji/icons/flat/green-salad.svg';
import heart from 'fluentui-emoji/icons/flat/red-heart.svg';
import shoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import bathroomScale from '@/resources/pictures/health/bathroomScale.svg';
import type { CardName } from './cardTables';

/** The picture that stands for each measurement, wherever it is named. */
export const cardIcons: Record<CardName, number> = {
  intenseActivityCard: heart,
  sleepCard: moon,
  articlesCard: brain,
  bmiCard: bathroomScale,
  waterCard: droplet,
  stepsCard: shoe,
  nutritionCard: salad,
};
