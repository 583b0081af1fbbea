import { categoriesId, type Category, mindfulnessErrorCodes } from '@/features/trainings/mindfulness/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import { contentUrl, pictureUrl, type Tone } from '../../content/pictures';
import type { Member } from '../../people/members';
import { slice } from '../../world';

const DAY = { file: 'day.mp4', minutes: 1, coins: 10 };
const NIGHT = { file: 'night.mp4', minutes: 2, coins: 20 };

type Row = [
  id: string,
  category: Category,
  video: typeof DAY,
  pictures: string,
  tone: Tone,
  en: string,
  he: string,
  ar: string,
];

// oxfmt-ignore
const ROWS: Row[] = [
  ['first-light', 'morning', DAY, 'sunflower sun', 'sun', 'First light', 'אור ראשון', 'أول الضوء'],
  ['quiet-cup', 'morning', DAY, 'teacup-without-handle herb', 'peach', 'A quiet cup', 'כוס של שקט', 'فنجان هدوء'],
  ['desk-break', 'afternoon', DAY, 'potted-plant leaf-fluttering-in-wind', 'mint', 'A desk break', 'הפסקה מהמסך', 'استراحة من الشاشة'],
  ['by-the-sea', 'afternoon', DAY, 'water-wave spiral-shell', 'sky', 'By the sea', 'ליד הים', 'قرب البحر'],
  ['letting-go', 'evening', NIGHT, 'candle sparkles', 'lilac', 'Letting the day go', 'משחררים את היום', 'نودّع اليوم'],
  ['before-sleep', 'evening', NIGHT, 'crescent-moon star', 'night', 'Before sleep', 'לפני השינה', 'قبل النوم'],
  ['inner-strength', 'empower', NIGHT, 'mountain eagle', 'rose', 'Inner strength', 'כוח פנימי', 'قوة داخلية'],
];

const sessionsOf = ({ world, language }: Call) =>
  ROWS.map(([_id, category, video, pictures, tone, en, he, ar]) => ({
    _id,
    title: { en, he, ar }[language],
    categoryId: categoriesId[category],
    image_url: pictureUrl(world, { of: pictures.split(' '), tone, ratio: 1.2 }),
    video_url: contentUrl(world, `segment/halvren/mindfulness/${video.file}`),
    duration_in_minutes: video.minutes,
    coins: video.coins,
  }));

const findSession = (id: string, call: Call) => sessionsOf(call).find(({ _id }) => _id === id);

/** The day on which each session last paid. */
const rewardDaysOf = slice((_member: Member) => new Map<string, string>());

export const mindfulness = defineFeature({
  signedIn: {
    'screens/mindfulness/getMindfulnessSessionsListParams': (_params, call) =>
      succeed({
        // The video comes with the session itself.
        sessions: sessionsOf(call).map(({ video_url: _, ...session }) => session),
      }),

    'screens/mindfulness/getMindfulnessSession'({ id }, call) {
      const session = findSession(id, call);
      return session ? succeed(session) : refuse(mindfulnessErrorCodes.UNKNOWN_SESSION);
    },

    'screens/mindfulness/giveCoinsForCompletedMindfulnessSession'({ id }, call) {
      const { member, world } = call;
      const session = findSession(id, call);
      if (!session) return refuse(mindfulnessErrorCodes.UNKNOWN_SESSION);
      const today = world.now().toISODate();
      if (rewardDaysOf(member).get(id) === today) return refuse(mindfulnessErrorCodes.ALREADY_REWARDED_TODAY);

      rewardDaysOf(member).set(id, today);
      member.coinsTotal += session.coins;
      return { extra: { coinsTotal: member.coinsTotal, coinsGained: session.coins } };
    },
  },
});
