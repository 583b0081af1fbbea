import type { Benefit, ContentType } from '@/features/content/contract';
import type { Tone } from '../../content/pictures';
import type { Localized } from '../../localized';
import type { DemoBusiness } from '../coupons/catalogue/businesses';

export interface DemoQuestion {
  body: Localized;
  answers: Localized[];
  /** Its place among the answers, from 0. A survey has none. */
  correct?: number;
}

/** An article, training, podcast or lecture as the server keeps it. */
export interface Item {
  id: number;
  type: ContentType;
  title: Localized;
  /** A line is a paragraph. */
  body: Localized;
  pictures: string[];
  tone: Tone;
  questions: DemoQuestion[];
  video?: { file: string; minutes: number; difficulty?: number; isAllowWebMode?: boolean };
  benefit?: { business: DemoBusiness; text: Localized; docName?: Localized } & Pick<Benefit, 'type' | 'isWithEmail'>;
  /** The Tuslan communities that show it. */
  communityIds?: number[];
}
