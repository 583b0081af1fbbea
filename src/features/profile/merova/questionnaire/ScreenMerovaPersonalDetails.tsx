import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { ChoiceInput } from '@/features/signup/questionnaire/ChoiceInput';
import { CHOICE_QUESTIONS, genderOptions } from '@/features/signup/questionnaire/choiceQuestions';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { LoadState } from '@/ui/states/LoadState';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { FieldsCard, ProfileFrame } from '../../ProfileFrame';
import { Header } from './Header';
import { MerovaPersonalDetailsStoreProvider, useMerovaPersonalDetailsStore } from './MerovaPersonalDetailsStore';
import { NUMBER_NAMES } from './numberFields';
import { NumberQuestion } from './NumberQuestion';

export function ScreenMerovaPersonalDetails() {
  const title = <HeadLine isMerova>{t('MerovaPersonalDetails:title')}</HeadLine>;
  return (
    <MerovaPersonalDetailsStoreProvider>
      <ProfileFrame
        testID="merovaPersonalDetails"
        footer={<SaveButton />}
        topBar={<TopBar isBack isMerova isWiderCenter center={title} testIdBack="merovaPersonalDetailsBack" />}
      >
        <Header />
        <Questions />
      </ProfileFrame>
    </MerovaPersonalDetailsStoreProvider>
  );
}

const Questions = observer(function Questions() {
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
          onChange={(isSmoking) => answer({ isSmoking })}
          testID="smokingBtns"
        />
        {answers.isSmoking && (
          <ChoiceInput
            question={CHOICE_QUESTIONS.smokingWorkshop}
            value={answers.smokingWorkshop}
            onChange={(smokingWorkshop) => answer({ smokingWorkshop })}
            testID="smokingWorkshopButtons"
          />
        )}
      </FieldsCard>
    </LoadState>
  );
});

const SaveButton = observer(function SaveButton() {
  const { load, save } = useMerovaPersonalDetailsStore();
  if (load.status !== 'ready') return null;
  return (
    <ContinueButtonMerova
      text={t('SetPersonalDetails:button.text')}
      isSending={save.isRunning}
      onPress={save.run}
      testID="merovaPersonalDetailsSaveBtn"
    />
  );
});
