/*
 * Assembles the main list of help questions for a user, and a second, shorter list about one
 * programme. The main list mixes questions written here with entries from the shared module, which
 * get their ids here. What a user reads depends on the platform, the installed native version, the
 * edition, a feature flag and the coin amounts in the help data. Those are looked at while the
 * list is built, so a change shows only after the list is built again. The ways to contact support
 * are worked out once and handed to the two closing questions.
 */
import { t } from '@/core/i18n/t';
import { getPhoneLink, getWhatsAppChatLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { compareVer } from '@/core/versions/compareVer';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { getIsInternational } from '@/editions/segments';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { device, isIos } from '@/platform/device';
import { settings } from '@/platform/settings';
import lockAndKey from '@/resources/pictures/help/lock-and-key.png';
import type { HelpData } from '../contract';
import { type Block, bold, footnote, item, link, paragraph, type Piece, type Question } from '../questions/question';
import { organizationContact } from './contactLinks';
import * as shared from './shared';

/**
 * Compared with the native version of the installed app, so it has to stay in a form that
 * compareVer can read.
 */
const FIRST_VERSION_FOR_MINORS = '2.0.0';

/** The international demonstration offers no calls. */
function phoneOrWhatsApp(phoneText: string, phone: string | undefined, whatsApp: string | undefined): Piece[] {
  // The chat link is made first because both results below need it: alone, or as the last of three
  // pieces.
  const chat = link(t('help:common.whatsApp'), () => openLink(getWhatsAppChatLink(whatsApp)));
  // The pieces are returned as an array so that callers can spread them into the middle of a
  // paragraph. The phone link and the "or" leave together, so no dangling "or" remains when the
  // chat stands alone.
  return getIsInternational()
    ? [chat]
    : [link(phoneText, () => openLink(getPhoneLink(phone))), t('help:common.or'), chat];
}

/**
 * A function and not a constant, so that the texts, the numbers and the international check are
 * read at each call, not when the module loads.
 */
const callCentreOrWhatsApp = () =>
  phoneOrWhatsApp(
    t('help:common.merovaCallCenter'),
    settings.MEROVA_CALL_CENTER_PHONE,
    settings.MEROVA_SUPPORT_WHATSAPP_NUMBER,
  );

/**
 * The support number from the help data goes first, and an empty or missing one falls back to the
 * number in the settings. The WhatsApp number comes from the settings in either case, and differs
 * from the one that callCentreOrWhatsApp uses.
 */
function whoIsEligible({ supportPhoneNumber }: HelpData): Block {
  // The bound is inclusive: a native version of exactly 2.0.0 compares as 0 and already gets the
  // wording for minors.
  const isOpenToMinors = compareVer(device.nativeVersion, FIRST_VERSION_FOR_MINORS) >= 0;
  return paragraph(
    t(isOpenToMinors ? 'helpMerova:faqWhoCanUseAnswer16' : 'helpMerova:faqWhoCanUseAnswer'),
    ...phoneOrWhatsApp(
      t('help:common.phone'),
      supportPhoneNumber || settings.MEROVA_SUPPORT_PHONE,
      settings.MEROVA_SERVICE_WHATSAPP_NUMBER,
    ),
  );
}

/**
 * The sentence with the amounts needs both of them; if either is undefined, the list holds false
 * in its place and the first two blocks stand alone. The test is against undefined and not for
 * truth, so an amount of 0 is still shown. With 50 for the friend and 100 for the user, the pieces
 * run: bold 50, text 4 with count 50, bold 100, text 5 with count 100. The numbers are printed by
 * bold, and count is handed to t besides.
 */
const friendBringsFriend = ({
  COINS_FOR_GIFT_CODE_ACTIVATOR: forFriend,
  COINS_FOR_GIFT_CODE_OWNER: forUser,
}: HelpData): Block[] => [
  t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.1'),
  item(t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.2')),
  forFriend !== undefined &&
    forUser !== undefined &&
    paragraph(
      t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.3'),
      bold(String(forFriend)),
      t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.4', { count: forFriend }),
      bold(String(forUser)),
      t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.5', { count: forUser }),
      bold(t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.bold.2')),
      t('helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.6'),
    ),
];

/**
 * Each item is one sentence cut into three texts so that its middle can be bold. The order of the
 * pieces is the order of the words, so a translation has to fit the same three parts.
 */
const howExercisesCount = (): Block[] => [
  t('helpMerova:faqHowAreExercisesCounted:Ans1'),
  item(
    t('helpMerova:faqHowAreExercisesCounted:Ans2'),
    bold(t('helpMerova:faqHowAreExercisesCounted:Ans2.1')),
    t('helpMerova:faqHowAreExercisesCounted:Ans2.2'),
  ),
  item(
    t('helpMerova:faqHowAreExercisesCounted:Ans3'),
    bold(t('helpMerova:faqHowAreExercisesCounted:Ans3.1')),
    t('helpMerova:faqHowAreExercisesCounted:Ans3.2'),
  ),
  t('helpMerova:faqHowAreExercisesCounted:Ans4'),
];

/**
 * Picks the answer by platform. The iOS answer is a single text and the contact line; any other
 * platform gets the longer Android steps, two of which are looked up with the user's segment.
 */
function notSeeSteps({ segmentId }: UserInfoStore): Block[] {
  // Built before the platform is checked, since both answers end with it. It offers the call
  // centre even to users whose closing questions show their organization's contact instead.
  const askUs = paragraph(t('help:faqStepsNotCountedAndroidAnswer9'), ...callCentreOrWhatsApp());
  if (isIos()) return [t('helpMerova:faqStepsNotCountedIosAnswer'), askUs];
  return [
    t('help:faqStepsNotCountedAndroidAnswer1'),
    t('help:faqStepsNotCountedAndroidAnswer2'),
    item(t('help:faqStepsNotCountedAndroidAnswer3')),
    item(t('help:faqStepsNotCountedAndroidAnswer4MerovaNew')),
    item(t('help:faqStepsNotCountedAndroidAnswer5', null, segmentId)),
    item(t('help:faqStepsNotCountedAndroidAnswer6')),
    t('help:faqStepsNotCountedAndroidAnswer7'),
    t('help:faqStepsNotCountedAndroidAnswer8', null, segmentId),
    askUs,
  ];
}

/**
 * Its id is not in the numbered series of the list it joins. The link opens the watch screen
 * inside the app, so it uses navigate and not one of the link openers.
 */
const syncSleep = (): Question => ({
  id: 'willBeUpdated',
  text: t('helpMerova:question.sleep'),
  answer: [
    paragraph(
      t('help:help.howToSyncSleepDataWithSmartwatch.answer'),
      link(t('help:help.howToSyncSleepDataWithSmartwatch.answer.link'), () => navigate(routes.SMART_WATCH)),
    ),
    t('help:help.howToSyncSleepDataWithSmartwatch.answer.continued'),
  ],
});

/**
 * Carries its own number, 18, which keeps its place between 17 and 19 in the list. When the
 * question is left out the number is simply missing, and the later ids do not move.
 */
const intenseActivity = (): Question => ({
  id: 'answer18',
  text: t('helpMerova:question.intenseActivity'),
  answer: [t('helpMerova:faqHowIntenseActivityCounts.answer')],
});

/**
 * The order of the array is the order of the questions, while the ids are fixed by hand and do not
 * follow from the position. A shared entry has no id in its type, so spreading it after the id
 * cannot replace that id. The two optional questions are spread from an array of one or none,
 * which leaves no empty slot when they are off. A user without feature flags counts as having the
 * flag off.
 */
export function merovaQuestions(user: UserInfoStore, data: HelpData): Question[] {
  const organization = organizationContact(user);
  // An organization's contact replaces the call centre and the chat rather than joining them. It
  // is wrapped in an array because both branches must give a list of pieces.
  const contacts = organization ? [organization] : callCentreOrWhatsApp();
  return [
    { id: 'answer1', text: t('helpMerova:question.whatIsMerova'), answer: [t('helpMerova:faqWhatIsMerovaAnswer')] },
    { id: 'answer2', text: t('helpMerova:question.whoIsEligible'), answer: [whoIsEligible(data)] },
    { id: 'answer3', text: t('helpMerova:question.earnCoins'), answer: [t('helpMerova:faqHowToEarnCoinsAnswer')] },
    {
      id: 'answer4',
      text: t('helpMerovaPlus:faqWhatIsMerovaDremwell'),
      answer: [
        t('helpMerova:faqWhatIsMerovaDremwellAnswer'),
        footnote(t('helpMerova:faqWhatIsMerovaDremwellAnswer.footnote')),
      ],
    },
    { id: 'answer5', text: t('helpMerova:question.friends'), answer: friendBringsFriend(data) },
    {
      id: 'answer6',
      text: t('helpMerova:question.dailyHealth'),
      answer: [t('helpMerova:faqHowMyDailyHealthIsCalculatedAnswer')],
    },
    {
      id: 'answer7',
      text: t('helpMerova:question.goals'),
      answer: [t('helpMerova:faqHowAreMyGoalsCalculatedAnswer1'), t('helpMerova:faqHowAreMyGoalsCalculatedAnswer2')],
    },
    {
      id: 'answer8',
      text: t('helpMerova:question.changeGoals'),
      answer: [t('helpMerova:faqCanIChangeMyGoalsAnswer1'), t('helpMerova:faqCanIChangeMyGoalsAnswer2')],
    },
    { id: 'answer9', text: t('helpMerova:question.exercises'), answer: howExercisesCount() },
    { id: 'answer10', ...shared.whereAreMyCoupons() },
    {
      id: 'answer11',
      text: t('helpMerova:question.useCoupon'),
      answer: [t('helpMerova:faqHowDoesTheCouponWorkAnswer')],
    },
    { id: 'answer12', ...shared.cancelPurchase(user) },
    { id: 'answer13', text: t('help:question.notSeeSteps'), answer: notSeeSteps(user) },
    { id: 'answer14', ...shared.sportWatches(user) },
    { id: 'answer15', ...shared.xiaomiNotSync() },
    { id: 'answer16', ...shared.removeGarminWatch(user) },
    { id: 'answer17', ...shared.xiaomiGuide(user) },
    ...(isCurrentVersionBiggerThan(nativeVersionGates.sleepSync) ? [syncSleep()] : []),
    ...(user.featureFlags?.isVersion5Merova ? [intenseActivity()] : []),
    { id: 'answer19', ...shared.questionDoesntExist(user, contacts) },
    { id: 'answer20', ...shared.contactUs(user, contacts) },
  ];
}

/**
 * Needs neither the user nor the help data. Its first question has the same title text as answer4
 * of the main list but a different answer, so a change to that title shows in both. In the last
 * answer a picture stands between two texts as a piece of the same paragraph.
 */
export const dremwellQuestions = (): Question[] => [
  {
    id: 'dremwellWhat',
    text: t('helpMerovaPlus:faqWhatIsMerovaDremwell'),
    answer: [t('helpMerovaPlus:faqWhatIsMerovaDremwellAnswer')],
  },
  {
    id: 'dremwellChoice',
    text: t('helpMerovaPlus:faqHowMyDremwellDetermine'),
    answer: [t('helpMerovaPlus:faqHowMyDremwellDetermineAnswer')],
  },
  {
    id: 'dremwellJoin',
    text: t('helpMerovaPlus:faqHowMuchTimeDoIHaveToJoin'),
    answer: [
      paragraph(
        t('helpMerovaPlus:faqHowMuchTimeDoIHaveToJoinAnswerFirstPart'),
        { picture: lockAndKey },
        t('helpMerovaPlus:faqHowMuchTimeDoIHaveToJoinAnswerSecondPart'),
      ),
    ],
  },
];
