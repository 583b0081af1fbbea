import { t, type TextKey } from '@/core/i18n/t';
import { HALVREN_SEGMENT_ID, KESTRANE_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { isIos } from '@/platform/device';
import { FaqHowItWorks, FaqNoCoupons, FaqWhatIsMeasured } from '../questions/picturedAnswers';
import { bold, paragraph, type Question } from '../questions/question';
import { contactsOr, mailOrOrganizationContact, mailToItem } from './contactLinks';
import { halvrenQuestions } from './halvren';
import * as shared from './shared';

// Tuslan's members meet neither businesses that ask to join, nor a daily goal, the weekly bonus or donations.
const NOT_FOR_TUSLAN = ['answer01', 'answer07', 'answer08', 'answer09', 'answer10', 'answer12', 'answer13'];

const watchSteps = (): Question => ({
  id: 'noStepsCount',
  text: t('help:question.watchSteps'),
  answer: [t('GarminLoginText2', null, KESTRANE_SEGMENT_ID), t('GarminLoginText3'), t('GarminLoginText4')],
});

export function commonQuestions(user: UserInfoStore): Question[] {
  const { segmentId, segmentFeatures } = user;
  const ofSegment = (key: TextKey) => t(key, null, segmentId);
  const contacts = mailOrOrganizationContact(user);
  return [
    {
      id: 'answer01',
      text: t('help:question.addBusiness'),
      answer: [
        t('help:help.hotToPromoteAnswer1'),
        paragraph(
          t('help:help.hotToPromoteAnswer2'),
          ...contactsOr(mailToItem(user, 'common:contactBoundary.contactMsgPromotion')),
        ),
        t('help:help.hotToPromoteAnswer3'),
      ],
    },
    {
      id: 'answer02',
      text: t('help:question.howItWorks'),
      answer: [
        <FaqHowItWorks key="steps" segmentId={segmentId} isNoCouponsInSegment={segmentFeatures?.isHideAllCarousels} />,
      ],
    },
    {
      id: 'answer03',
      testID: 'question03',
      text: t('help:help.MustConvertStepsToCoinHeader'),
      answer: [t('help:help.MustConvertStepsToCoin')],
    },
    { id: 'answer04', text: t('help:question.whatIsMeasured'), answer: [<FaqWhatIsMeasured key="measures" />] },
    { id: 'answer05', ...shared.whereAreMyCoupons() },
    {
      id: 'answer06',
      text: t('help:question.lostCoins'),
      answer: [
        paragraph(ofSegment('help:help.lostCoinsAndStepAnswer1'), ...contacts),
        t('help:help.lostCoinsAndStepAnswer3'),
      ],
    },
    { id: 'answer07', text: t('help:question.noCoupons'), answer: [<FaqNoCoupons key="soon" />] },
    { id: 'answer08', text: t('help:question.percentage'), answer: [t('help:help.percentageAnswer')] },
    {
      id: 'answer09',
      text: ofSegment('help:question.weeklyBonus'),
      answer: [
        segmentFeatures?.isWeeklyGoalsPositiveEncouragment
          ? ofSegment('help:help.weeklyBonusAnswer.positiveEncouragement')
          : ofSegment('help:help.weeklyBonusAnswer'),
      ],
    },
    {
      id: 'answer10',
      text: t('help:question.decreasedBonus'),
      answer: [
        paragraph(
          ofSegment('help:help.decreasedBonus'),
          bold(ofSegment('help:help.decreasedBonus1')),
          ofSegment('help:help.decreasedBonus2'),
        ),
      ],
    },
    {
      id: 'answer11',
      text: t('help:question.notSeeSteps'),
      answer: [ofSegment(isIos() ? 'help:help.notSeeSteps' : 'help:help.notSeeSteps.android')],
    },
    ...(segmentId === KESTRANE_SEGMENT_ID ? [watchSteps()] : []),
    { id: 'answer12', text: t('help:question.moneySaved'), answer: [t('help:help.moneySaved')] },
    {
      id: 'answer13',
      text: t('help:question.donate'),
      answer: [
        paragraph(
          t('help:help.howToDonateAnswer1'),
          bold(t('help:help.howToDonateAnswer5')),
          bold(t('help:help.howToDonateAnswer2')),
          bold(t('help:help.howToDonateAnswer3')),
          t('help:help.howToDonateAnswer4'),
        ),
      ],
    },
    {
      id: 'answer14',
      text: t('help:question.transferCoins'),
      answer: [ofSegment('help:help.transferHealthCoinsAnswer')],
    },
    { id: 'answer15', ...shared.cancelPurchase(user) },
    { id: 'answer16', ...shared.removeGarminWatch(user) },
    { id: 'answer17', ...shared.xiaomiNotSync() },
    { id: 'answer18', ...shared.xiaomiGuide(user) },
    { id: 'answer19', ...shared.sportWatches(user) },
    { id: 'answer20', text: t('help:question.auctionCoins'), answer: [t('help:help.cantUseAllCoinsInAuctionAnswer')] },
    ...(segmentId === HALVREN_SEGMENT_ID ? halvrenQuestions() : []),
    { id: 'answer21', ...shared.questionDoesntExist(user, contacts) },
    { id: 'answer22', ...shared.contactUs(user, contacts) },
  ];
}

export function tuslanQuestions(user: UserInfoStore): Question[] {
  return commonQuestions(user).filter(({ id }) => !NOT_FOR_TUSLAN.includes(id));
}
