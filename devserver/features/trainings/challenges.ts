import type { ChallengeDetails } from '@/features/trainings/contract';
import type { Call } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';

export const CHALLENGE_SETTINGS = { time: 7, maxVideoLength: 60 };

export const CHALLENGES = [
  {
    challengeId: 1,
    amountOfTries: 3,
    coins: 30,
    picture: 'flexed-biceps-default',
    name: { en: '20 push-ups', he: '20 שכיבות סמיכה', ar: '20 تمرين ضغط' },
    description: {
      en: 'Twenty push-ups in a row, with a straight back. On your knees counts too.',
      he: 'עשרים שכיבות סמיכה ברצף, עם גב ישר. אפשר גם על הברכיים.',
      ar: 'عشرون تمرين ضغط متتالية بظهر مستقيم. يمكن أداؤها على الركبتين أيضًا.',
    },
  },
  {
    challengeId: 2,
    amountOfTries: 1,
    coins: 20,
    picture: 'flamingo',
    name: { en: 'The flamingo stand', he: 'עמידת פלמינגו', ar: 'وقفة الفلامنغو' },
    description: {
      en: 'Stand on one leg for 45 seconds without holding on to anything.',
      he: 'עומדים על רגל אחת 45 שניות, בלי להיאחז בכלום.',
      ar: 'قفوا على رجل واحدة 45 ثانية دون الاستناد إلى شيء.',
    },
  },
];

export const findChallenge = (id: number | undefined) => CHALLENGES.find(({ challengeId }) => challengeId === id);

export function detailsOf(challenge: (typeof CHALLENGES)[number], { world, language }: Call): ChallengeDetails {
  const { name, description, picture } = challenge;
  return { name: name[language], description: description[language], image: pictureUrl(world, { of: picture }) };
}
