/*
 * Asks for an opinion in three screens within one modal. The screen to show is kept in the store:
 * `MainScreen` sets it from the answer, and `NotSatisfied` can set it back to the question.
 * `RatingPopup` hands its own `close`, which also counts the closing, to the two answer screens.
 * Only writing a mail leaves without that count.
 */
import beaming from 'fluentui-emoji/icons/flat/beaming-face-with-smiling-eyes.svg';
import loveLetter from 'fluentui-emoji/icons/flat/love-letter.svg';
import frowning from 'fluentui-emoji/icons/flat/slightly-frowning-face.svg';
import smiling from 'fluentui-emoji/icons/flat/smiling-face-with-smiling-eyes.svg';
import speechBalloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import starStruck from 'fluentui-emoji/icons/flat/star-struck.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { drawOne } from '@/core/drawOne';
import { t } from '@/core/i18n/t';
import { getAppLink } from '@/core/links/getAppLink';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl } from '@/core/links/supportMail';
import { getDefaultMail } from '@/core/links/supportMailboxes';
import { cardSteps } from '@/features/health/cards/cardTables';
import { CardLink } from '@/features/health/cards/cardTexts';
import { RoundButton } from '@/features/health/cards/RoundButton';
import { PopupBackground } from '@/features/health/goals/PopupBackground';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { MerovaButton } from '@/ui/buttons/MerovaButton';
import { Illustration } from '@/ui/images/Illustration';
import { MerovaCloseButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { TextMedMerova, TitleBigMerova } from '@/ui/text/texts';
import { AnswerOption } from './AnswerOption';

/** Asks whether the user likes the app: yes leads to the store's page, no to the support mailbox. */
export const RatingPopup = observer(function RatingPopup() {
  const store = useHomeMerovaStore();
  // Any value other than the three steps would leave the card with nothing but its close button.
  const screen = store.ratingScreenToShow;

  // Shared by the backdrop, the cross and the buttons of both answer screens. The counter's update
  // is not awaited, so the popup hides without waiting for it to finish.
  function close() {
    void store.updateRatingModalCounter();
    store.hideRatingPopup();
  }

  return (
    <Modal
      isVisible
      onBackdropPress={close}
      accessibilityLabel={t('HomeMerova:rating.popup.question')}
      testID="ratingPopup"
      style={styles.card}
    >
      <MerovaCloseButton onPress={close} testID="ratingClose" />
      {screen === cardSteps.STEP_ONE && <MainScreen />}
      {screen === cardSteps.STEP_TWO && <Satisfied onClose={close} />}
      {screen === cardSteps.STEP_THREE && <NotSatisfied onClose={close} />}
    </Modal>
  );
});

function MainScreen() {
  // Only a method is read from the store here, so this screen needs no observer; the switch of
  // screens is drawn by `RatingPopup`.
  const { showRatingScreen } = useHomeMerovaStore();
  return (
    <>
      <TitleBigMerova role="heading" fontSize={21} style={styles.question}>
        {t('HomeMerova:rating.popup.question')}
      </TitleBigMerova>
      <AnswerOption
        picture={smiling}
        text={t('HomeMerova:rating.popup.answer.yes')}
        testID="ratingYes"
        onPress={() => showRatingScreen(cardSteps.STEP_TWO)}
      />
      <AnswerOption
        picture={frowning}
        text={t('HomeMerova:rating.popup.answer.no')}
        testID="ratingNo"
        onPress={() => showRatingScreen(cardSteps.STEP_THREE)}
      />
    </>
  );
}

function Satisfied({ onClose }: { onClose: () => void }) {
  // Drawn once per mount, because a new draw on each render could change the text under the user's
  // eyes. The number picks picture and title together: 1 gives the beaming face with title 1, 2
  // the star-struck face with title 2.
  const [version] = useState(() => drawOne([1, 2]));

  function rate() {
    // Going to the store's page counts as a closing like any other, and the popup is put away
    // before the link opens.
    onClose();
    void openLink(getAppLink());
  }

  return (
    <>
      <PopupBackground />
      <Illustration pictures={[version === 1 ? beaming : starStruck]} size={128} />
      <TitleBigMerova role="heading">{t(`HomeMerova:rating.popup.satisfied.title.${version}`)}</TitleBigMerova>
      <TextMedMerova isCentered>{t('HomeMerova:rating.popup.satisfied.description')}</TextMedMerova>
      <MerovaButton text={t('HomeMerova:rating.popup.satisfied.button')} testID="ratingRate" onPress={rate} />
    </>
  );
}

function NotSatisfied({ onClose }: { onClose: () => void }) {
  const { showRatingScreen, hideRatingPopup } = useHomeMerovaStore();

  // Writing to us is the one way out that does not count against asking again.
  function writeMail() {
    // The subject is written after the sender's details are spread, so it would win over a subject
    // among them.
    const subject = t('HomeMerova:rating.popup.notSatisfied.email.subject');
    void openLink(getMailToUrl({ ...getMailSender(), subject }));
    // Calls the store directly instead of `onClose`, which would also run
    // `updateRatingModalCounter`.
    hideRatingPopup();
  }

  return (
    <>
      <RoundButton
        icon="chevron-back"
        aria-label={t('HomeMerova:AccessibilityMerova:BackButton.label')}
        testID="ratingBack"
        onPress={() => showRatingScreen(cardSteps.STEP_ONE)}
        style={styles.back}
      />
      <Illustration pictures={[loveLetter, speechBalloon]} size={128} />
      <TitleBigMerova role="heading">{t('HomeMerova:rating.popup.contact.us.title')}</TitleBigMerova>
      <TextMedMerova isCentered>
        {`${t('HomeMerova:rating.popup.contact.us.description')}\n${t('HomeMerova:rating.popup.contact.us.email.label')}`}
      </TextMedMerova>
      <CardLink text={getDefaultMail().toLowerCase()} testID="ratingMail" onPress={writeMail} />
      <MerovaButton text={t('HomeMerova:rating.popup.contact.us.button')} onPress={onClose} />
    </>
  );
}

/**
 * `back` is positioned absolutely, so it takes no part in the column's `gap`. Its `end` follows
 * the writing direction: the right edge in a left-to-right layout, the left edge in a
 * right-to-left one. `overflow` clips whatever the screens draw beyond the card.
 */
const styles = StyleSheet.create({
  card: { gap: 14, paddingVertical: 30, overflow: 'hidden' },
  question: { marginTop: 38, marginBottom: 8 },
  back: { position: 'absolute', top: 20, end: 17 },
});
