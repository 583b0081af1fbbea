import type { Fundraiser } from '@/features/payments/donations/contract';
import { type Call, defineFeature, HttpFailure } from '../../api/feature';
import { contentUrl, pictureUrl } from '../../content/pictures';
import type { Localized } from '../../localized';
import { slice, type World } from '../../world';

export const COINS_PER_SHEKEL = 10;

const ABOUT: Localized = {
  en: 'Volunteers cook and deliver hot meals to 400 families every week. Your steps keep the pots on the stove.',
  he: 'מתנדבים מבשלים ומחלקים ארוחות חמות ל־400 משפחות בכל שבוע. הצעדים שלך משאירים את הסירים על האש.',
  ar: 'يطهو المتطوعون وجبات ساخنة ويوصلونها إلى 400 عائلة كل أسبوع. خطواتك تُبقي القدور على النار.',
};
const SLOGAN: Localized = { en: 'Every step fills a plate', he: 'כל צעד ממלא צלחת', ar: 'كل خطوة تملأ طبقًا' };
const NO_AMOUNT: Localized = {
  en: 'Give at least one coin.',
  he: 'אפשר לתרום ממטבע אחד ומעלה.',
  ar: 'أقل مبلغ للتبرع هو عملة واحدة.',
};
const TOO_MUCH: Localized = {
  en: 'You don’t have that many coins.',
  he: 'אין לך מספיק מטבעות.',
  ar: 'ليست لديك عملات كافية.',
};
const ENDED: Localized = { en: 'This fundraiser has ended.', he: 'ההתרמה הזו הסתיימה.', ar: 'انتهت هذه الحملة.' };

const PAST = [
  {
    fundraiserId: 2,
    name: { en: 'Trees for the city', he: 'עצים לעיר', ar: 'أشجار للمدينة' },
    destCoins: 60_000,
    currCoins: 63_250,
    myCoins: 180,
  },
  {
    fundraiserId: 1,
    name: { en: 'School bags for all', he: 'ילקוט לכל ילד', ar: 'حقيبة لكل طفل' },
    destCoins: 40_000,
    currCoins: 34_900,
    myCoins: 75,
  },
];

export const fundraiserOf = slice((_world: World) => ({
  fundraiserId: 3,
  name: { en: 'Hot meals for families in need', he: 'ארוחות חמות למשפחות', ar: 'وجبات ساخنة للعائلات المحتاجة' },
  destCoins: 100_000,
  currCoins: 64_000,
  coinsByUser: new Map<number, number>(),
}));

function activeFundraiserOf({ world, member, language }: Call): Fundraiser {
  const { name, coinsByUser, ...figures } = fundraiserOf(world);
  return {
    ...figures,
    orgName: name[language],
    orgAbout: ABOUT[language],
    logoUrl: pictureUrl(world, { of: 'pot-of-food' }),
    backgroundUrl: contentUrl(world, 'donations/hearts.svg'),
    myCoins: coinsByUser.get(member.userId) ?? 0,
    coinsPerOneMoney: COINS_PER_SHEKEL,
    sponsor: member.edition === 'HALVREN' ? { url: 'https://halvren.example/giving' } : null,
    customizeTexts: { donationSlogan: SLOGAN[language] },
  };
}

export const fundraising = defineFeature({
  signedIn: {
    'fundraising/getinfo': (_params, call) => ({
      activeFundraiser: activeFundraiserOf(call),
      pastFundraisers: PAST.map(({ name, ...figures }) => ({
        ...figures,
        orgName: name[call.language],
        coinsPerOneMoney: COINS_PER_SHEKEL,
      })),
    }),

    'fundraising/donate'({ coins, fundraiserId }, { world, member, language }) {
      const fundraiser = fundraiserOf(world);
      const amount = Number(coins);
      if (fundraiserId !== fundraiser.fundraiserId) throw new HttpFailure(400, 'Not open.', ENDED[language]);
      if (!Number.isInteger(amount) || amount < 1) return NO_AMOUNT[language];
      if (amount > member.coinsTotal) return TOO_MUCH[language];
      member.coinsTotal -= amount;
      fundraiser.currCoins += amount;
      fundraiser.coinsByUser.set(member.userId, (fundraiser.coinsByUser.get(member.userId) ?? 0) + amount);
      return '';
    },
  },
});
