// The questions that stand in several sets, each under the id that its set gives it.
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { getHelpPageUrl } from '@/features/watches/helpPages';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { link, paragraph, type Piece, type Question } from '../questions/question';
import { mailContact } from './contactLinks';

/**
 * Leaving the id out of the type makes the compiler demand one from each set that uses an entry as
 * a Question.
 */
type Entry = Omit<Question, 'id'>;

/**
 * A named function, so it can be passed straight to a link as its press handler and used by other
 * modules.
 */
export const openGarminScreen = () => navigate(routes.GARMIN_LOGIN);

export const whereAreMyCoupons = (): Entry => ({
  text: t('help:question.whereAreMyCoupons'),
  answer: [t('helpMerova:faqWhereCanISeeMyCouponAnswer')],
});

/**
 * The third argument of t is the user's segment, which lets the wording depend on it. The second
 * is null because this text has no values to fill in.
 */
export const cancelPurchase = ({ segmentId }: UserInfoStore): Entry => ({
  text: t('help:question.cancelPurchase'),
  answer: [t('help:help.cancelPurchaseAnswer', null, segmentId)],
});

export const sportWatches = ({ segmentId }: UserInfoStore): Entry => ({
  text: t('help:question.sportWatches'),
  answer: [t('help:help.SportWatchesAnswer', null, segmentId)],
});

/**
 * Offers one of two ways to disconnect: a link to the Garmin screen, or a mail to support.
 */
export function removeGarminWatch(user: UserInfoStore): Entry {
  // The link sits between two texts of one paragraph, so the three parts read as a single
  // sentence.
  const byOneself = paragraph(
    t('help:help.howToRemoveGarminWatch.disconnectText1'),
    link(t('help:help.howToRemoveGarminWatch.disconnectButton'), openGarminScreen),
    t('help:help.howToRemoveGarminWatch.disconnectText2'),
  );
  // Both paragraphs are built whichever one is used, so mailContact also runs for users who will
  // see the other answer.
  const byMail = paragraph(
    t('help:help.howToRemoveGarminWatch.answer.text1', null, user.segmentId),
    mailContact(user),
    t('help:help.howToRemoveGarminWatch.answer.text2', null, user.segmentId),
  );
  // A missing flag counts as false and leads to the answer with the mail.
  return { text: t('help:question.removeGarmin'), answer: [user.isDisconnectGarmin ? byOneself : byMail] };
}

export const xiaomiNotSync = (): Entry => ({
  text: t('help:question.xiaomiNotSync'),
  answer: [t('help:faqXiaomiNotSync.answer')],
});

/**
 * The page's address is worked out on press, but with the language that the user had when the
 * entry was built.
 */
export const xiaomiGuide = ({ language }: UserInfoStore): Entry => ({
  text: t('help:question.xiaomiGuide'),
  answer: [
    paragraph(
      t('helpMerova:faqXioamiDoesntWork.answer.1'),
      link(t('helpMerova:faqXioamiDoesntWork.answer.link'), () => openWebLink(getHelpPageUrl('xiaomi', language))),
    ),
  ],
});

/**
 * The contacts come from the calling set and are spread into the opening paragraph, after its
 * text; the closing text is a block of its own. The caller can pass the same array to contactUs,
 * as neither function changes it.
 */
export function questionDoesntExist({ segmentId, contactOrganizationModal }: UserInfoStore, contacts: Piece[]): Entry {
  // Opening and closing switch on the same flag, so the two halves of the answer always come from
  // the same wording.
  const opening = contactOrganizationModal ? 'help:help.extraHelpAnswer1.forPopup' : 'help:help.extraHelpAnswer1';
  const closing = contactOrganizationModal ? 'help:help.extraHelpAnswer2.forPopup' : 'help:help.extraHelpAnswer2';
  return {
    text: t('help:question.notListed'),
    answer: [paragraph(t(opening, null, segmentId), ...contacts), t(closing, null, segmentId)],
  };
}

/**
 * Built like questionDoesntExist, but from its own four text keys. A change to how contacts are
 * laid out has to be made in both.
 */
export function contactUs({ segmentId, contactOrganizationModal }: UserInfoStore, contacts: Piece[]): Entry {
  const opening = contactOrganizationModal ? 'help:help.contactUsAnswer1.forPopup' : 'help:help.contactUsAnswer1';
  const closing = contactOrganizationModal ? 'help:help.contactUsAnswer2.forPopup' : 'help:help.contactUsAnswer2';
  return {
    text: t('help:question.contactUs'),
    answer: [paragraph(t(opening, null, segmentId), ...contacts), t(closing, null, segmentId)],
  };
}
