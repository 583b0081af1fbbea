/*
 * Shows the questionnaire screen, whose parts share one store through a context: the questions
 * write answers into it, and the footer button, the way back and the app's going to the background
 * send them. Saving on the way back has its own error, which opens a popup here. The questions and
 * the button wait for the load, while the header is drawn at once.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { ChoiceInput } from '@/features/signup/questionnaire/ChoiceInput';
import { CHOICE_QUESTIONS, genderOptions } from '@/features/signup/questionnaire/choiceQuestions';
import { useOnAppLeft } from '@/navigation/focus';
import { useOwnBack } from '@/navigation/useOwnBack';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { ModalNotSaved } from '../../details/ModalNotSaved';
import { FieldsCard, ProfileFrame } from '../../ProfileFrame';
import { Header } from './Header';
import { MerovaPersonalDetailsStoreProvider, useMerovaPersonalDetailsStore } from './MerovaPersonalDetailsStore';
import { NUMBER_NAMES } from './numberFields';
import { NumberQuestion } from './NumberQuestion';

/**
 * The provider has to stand above Content, which reads the store from the context and could not
 * find it if both were one component.
 */
export function ScreenMerovaPersonalDetails() {
  return (
    <MerovaPersonalDetailsStoreProvider>
      <Content />
    </MerovaPersonalDetailsStoreProvider>
  );
}

const Content = observer(function Content() {
  const scroll = useRef<ScrollViewInstance>(null);
  // The methods can be taken off the store because it binds them itself. Reading isToBeSaved and
  // leaveError here is what makes Content redraw when they change.
  const { isToBeSaved, leave, leaveError, setLeaveError, keepAnswers } = useMerovaPersonalDetailsStore();
  // The arrow in the top bar gets the same function under the same condition. With unsaved
  // answers, leave sends them first and then goes back or sets leaveError.
  useOwnBack(leave.run, isToBeSaved);
  // Unlike save and leave, this shows no toast and does not navigate; a failure is only logged,
  // and answers that break a rule are not sent.
  useOnAppLeft(keepAnswers);

  return (
    <ProfileFrame
      testID="merovaPersonalDetails"
      scrollRef={scroll}
      footer={<SaveButton />}
      topBar={
        <TopBar
          isBack
          isMerova
          isWiderCenter
          center={<HeadLine isMerova>{t('MerovaPersonalDetails:title')}</HeadLine>}
          onBackPressed={isToBeSaved ? leave.run : undefined}
          testIdBack="merovaPersonalDetailsBack"
        />
      }
    >
      <Header />
      <Questions onQuestionAdded={() => scroll.current?.scrollToEnd()} />
      <Popups>
        <ModalNotSaved isVisible={Boolean(leaveError)} text={leaveError} onStay={() => setLeaveError()} />
      </Popups>
    </ProfileFrame>
  );
});

/** A smoker's further question appears below the fold, so the screen is told to bring it into view. */
const Questions = observer(function Questions({ onQuestionAdded }: { onQuestionAdded: () => void }) {
  // Starts as false so that a member already stored as a smoker does not see the screen scroll
  // down as soon as the answers load.
  const [hasAnsweredSmoking, setHasAnsweredSmoking] = useState(false);
  const { load, answers, answer } = useMerovaPersonalDetailsStore();
  return (
    <LoadState load={load}>
      <FieldsCard>
        <ChoiceInput
          question={{ text: 'MerovaPersonalDetails:gender', options: genderOptions }}
          value={answers.gender}
          onChange={(gender) => answer({ gender })}
          testID="genderBtns"
        />
        {NUMBER_NAMES.map((name) => (
          <NumberQuestion key={name} name={name} />
        ))}
        <ChoiceInput
          question={{ ...CHOICE_QUESTIONS.isSmoking, text: 'MerovaPersonalDetails:isSmoker.question' }}
          value={answers.isSmoking}
          onChange={(isSmoking) => {
            // Set together with the answer, so that the further question has its layout handler
            // when it is first mounted.
            setHasAnsweredSmoking(true);
            // Choosing no also clears smokingWorkshop in the store, so a later yes begins with the
            // further question unanswered.
            answer({ isSmoking });
          }}
          testID="smokingBtns"
        />
        {answers.isSmoking && (
          <View onLayout={hasAnsweredSmoking ? onQuestionAdded : undefined}>
            <ChoiceInput
              question={CHOICE_QUESTIONS.smokingWorkshop}
              value={answers.smokingWorkshop}
              onChange={(smokingWorkshop) => answer({ smokingWorkshop })}
              testID="smokingWorkshopButtons"
            />
          </View>
        )}
      </FieldsCard>
    </LoadState>
  );
});

/**
 * The button shows progress for a save on the way back as well, since both end in the same sending
 * of answers.
 */
const SaveButton = observer(function SaveButton() {
  const { load, save, leave } = useMerovaPersonalDetailsStore();
  // Until the load is ready the answers are an empty object, and there is nothing of the member's
  // to send.
  if (load.status !== 'ready') return null;
  return (
    <ContinueButtonMerova
      text={t('SetPersonalDetails:button.text')}
      isSending={save.isRunning || leave.isRunning}
      onPress={save.run}
      testID="merovaPersonalDetailsSaveBtn"
    />
  );
});
