import { formatWithCommas } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { pageOf } from '@/core/links/buildLinks';
import { openWebLink } from '@/core/links/openLink';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { getHelpPageUrl } from '@/features/watches/helpPages';
import { settings } from '@/platform/settings';
import { type Block, bold, footnote, item, link, paragraph, type Question } from '../questions/question';
import { commonQuestions } from './common';
import { contactsOr, mailOrOrganizationContact, mailToItem } from './contactLinks';
import { openGarminScreen, removeGarminWatch } from './shared';

const EXAMPLE_STEPS = 1000;

function getSmartWatchGuideByLanguage(language: string | undefined): string | undefined {
  if (language === 'en') return pageOf(settings.CORVENA_WEB_SITE_URL, 'connecting-a-xiaomi-mi-band-smartwatch/');
  return language === 'he' || language === 'ar' ? getHelpPageUrl('xiaomi', language) : undefined;
}

const ledBy = (leadIn: TextKey, text: TextKey, parameters?: Parameters<typeof t>[1]) =>
  item(bold(t(leadIn)), t(text, parameters));

function howToEarnCoins(stepsPerCoin: number | null | undefined, coinsPerDay: number | null | undefined): Block[] {
  const isRtl = isRightToLeft();
  const hasBonus = !!stepsPerCoin && !!coinsPerDay;
  // Where a coin takes more steps than the example has, those of one coin are the example.
  const exampleSteps = Math.max(EXAMPLE_STEPS, stepsPerCoin ?? 0);
  return [
    t('corvenaOrg:help:HowToEarnCoinsAnswer'),
    isRtl && t('corvenaOrg:help:HowToEarnCoinsAnswer.text2'),
    !!stepsPerCoin &&
      ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text3.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text3.part2', {
        stepsPerCoin: formatWithCommas(exampleSteps),
        coinsPerStep: Math.round(exampleSteps / stepsPerCoin),
      }),
    hasBonus &&
      ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text4.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text4.part2', {
        stepsNeededToMeetGoal: formatWithCommas(Math.round(coinsPerDay * stepsPerCoin)),
        coinsForDailyGoal: coinsPerDay,
      }),
    hasBonus &&
      ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text5.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text5.part2'),
    ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text6.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text6.part2'),
    isRtl &&
      ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text7.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text7.part2'),
    isRtl &&
      ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text8.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text8.part2'),
    isRtl &&
      ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text9.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text9.part2'),
    ledBy('corvenaOrg:help:HowToEarnCoinsAnswer.text10.part1', 'corvenaOrg:help:HowToEarnCoinsAnswer.text10.part2'),
    isRtl && footnote(t('corvenaOrg:help:HowToEarnCoinsAnswer.text11')),
  ];
}

const xiaomiNotSync = (): Block[] => [
  t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.1'),
  ledBy('corvenaOrg:help.howToSolveXiaomiNotSync.ans.2.bold', 'corvenaOrg:help.howToSolveXiaomiNotSync.ans.2'),
  ledBy('corvenaOrg:help.howToSolveXiaomiNotSync.ans.3.bold', 'corvenaOrg:help.howToSolveXiaomiNotSync.ans.3'),
  ledBy('corvenaOrg:help.howToSolveXiaomiNotSync.ans.4.bold', 'corvenaOrg:help.howToSolveXiaomiNotSync.ans.4.1'),
  item(
    t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.bold'),
    t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.1'),
    bold(t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.1.bold')),
    t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.5.2'),
  ),
  t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.6'),
  paragraph(
    t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.7'),
    isRightToLeft() && bold(t('corvenaOrg:help.howToSolveXiaomiNotSync.ans.8')),
  ),
];

function xiaomiGuide({ language }: UserInfoStore): Block {
  const openGuide = () => openWebLink(getSmartWatchGuideByLanguage(language));
  return paragraph(
    t('corvenaOrg:help:faqXioamiDoesntWork.answer.1'),
    link(t('corvenaOrg:help:faqXioamiDoesntWork.answer.1.link'), openGuide),
    t('corvenaOrg:help:faqXioamiDoesntWork.answer.1.1'),
    isRightToLeft() && link(t('corvenaOrg:help:faqXioamiDoesntWork.answer.link'), openGuide),
  );
}

const disconnectGarmin = (): Block =>
  paragraph(
    t('corvenaOrg:help.howToRemoveGarminWatch.disconnectText1'),
    link(t('corvenaOrg:help.howToRemoveGarminWatch.disconnectButton'), openGarminScreen),
    t('corvenaOrg:help.howToRemoveGarminWatch.disconnectText2'),
  );

export function corvenaOrgQuestions(user: UserInfoStore, coinsPerDay: number | null | undefined): Question[] {
  const common = commonQuestions(user);
  const fromCommon = (...ids: string[]) => common.filter(({ id }) => ids.includes(id));
  return [
    {
      id: 'corvenaAnswer0',
      text: t('helpMerova:question.earnCoins'),
      answer: howToEarnCoins(user.stepsPerCoin, coinsPerDay),
    },
    ...fromCommon('answer03'),
    {
      id: 'corvenaAnswer2',
      text: t('help:question.lostCoins'),
      answer: [
        paragraph(t('corvenaOrg:help.lostCoinsAndStepAnswer1'), ...contactsOr(mailToItem(user))),
        t('corvenaOrg:help.lostCoinsAndStepAnswer3'),
      ],
    },
    ...fromCommon('answer09', 'answer11', 'answer14', 'answer15', 'answer19'),
    {
      id: 'corvenaAnswer8',
      ...removeGarminWatch(user),
      ...(user.isDisconnectGarmin && { answer: [disconnectGarmin()] }),
    },
    { id: 'corvenaAnswer9', text: t('help:question.xiaomiNotSync'), answer: xiaomiNotSync() },
    { id: 'corvenaAnswer10', text: t('help:question.xiaomiGuide'), answer: [xiaomiGuide(user)] },
    {
      id: 'corvenaAnswer11',
      text: t('help:question.notListed'),
      answer: [
        paragraph(t('corvenaOrg:help.extraHelpAnswer1'), ...mailOrOrganizationContact(user)),
        t('corvenaOrg:help.extraHelpAnswer2'),
      ],
    },
  ];
}
