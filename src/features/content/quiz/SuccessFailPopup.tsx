/*
 * Shows the verdict on an answer in a modal, with pictures, a title and at times a line below it.
 * The texts depend on the question, its place in the quiz and the segment. The OK button, the
 * backdrop and the extra close button all run the same handler, so there is just one way out.
 */
import lightBulb from 'fluentui-emoji/icons/flat/light-bulb.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import thinkingFace from 'fluentui-emoji/icons/flat/thinking-face.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { images } from '@/editions/pictures/images';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import type { Question } from '../contract';
import { checkIsQuestionAcceptsAllAnswers } from './judging';

interface Props {
  question: Question;
  isCorrect: boolean;
  onClose(): void;
  /** In place of `onClose` in Tuslan, whose popup leads on by itself. */
  onMoveOn(): void;
}

/** Tells the user whether their answer was right. */
export const SuccessFailPopup = observer(function SuccessFailPopup({ question, isCorrect, onClose, onMoveOn }: Props) {
  const { userInfoStore, uiStore } = useRootStore();
  const isTuslan = userInfoStore.segmentId === TUSLAN_APP_SEGMENT_ID;
  // `onMoveOn` goes to the next question only after a correct answer; after a wrong one the caller
  // passes a plain close.
  const close = isTuslan ? onMoveOn : onClose;
  // Where every answer is accepted, praise for a correct one would make no sense, so the title has
  // a wording of its own.
  const praise = checkIsQuestionAcceptsAllAnswers(question) ? 'survey' : 'correct';

  // A wrong answer gets a line only while more questions follow. A correct one gets a line only in
  // Tuslan and when `coins` is defined, so 0 coins are still named. In the remaining cases
  // `undefined` leaves the description out.
  function subTitle() {
    if (!isCorrect && !uiStore.uiStoreArticleQuestions.isCurrentQuestionLast) {
      return t('articleQuestions:successFailPopup.subTitleWrong');
    }
    const { coins } = question;
    if (!isCorrect || !isTuslan || coins === undefined) return undefined;
    return t('articleQuestions:successFailPopup.subTitleCorrect', { coins });
  }

  // `isVisible` is constant because `ResultPopup` hides the modal by no longer rendering it.
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={isCorrect ? [partyPopper, images.coinsImage] : [thinkingFace, lightBulb]} />}
      title={t(`content:quiz.result.${isCorrect ? praise : 'wrong'}`)}
      description={subTitle()}
      bottomText={isTuslan && <CloseIconButton onPressClose={close} testID="quizResultClose" />}
      okText={t('content:quiz.result.button')}
      testIdOkBtn="quizResultOkBtn"
      onOkPress={close}
      onBackdropPress={close}
    />
  );
});
