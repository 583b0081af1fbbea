/*
 * Builds the approval screen around the first version of the approval rules, with a radio group
 * above the video button. The group edits the store's form directly, so the chosen kind goes out
 * with the verdict. Loading, sending and the verdict fields are left to the shared body.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Base } from '@/ui/layout/Base';
import { TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { workouts } from '../workouts';
import { ApprovalBody } from './ApprovalBody';
import { firstApproval } from './approvalVersions';
import { TrainingApprovalStoreProvider, useTrainingApprovalStore } from './StoreTrainingApproval';

/**
 * The choice starts at the kind that came with the video, because the store copies it into the
 * form after each load.
 */
const TrainingTypeChoice = observer(function TrainingTypeChoice() {
  const { form } = useTrainingApprovalStore();
  const question = t('trainings:approval.typeQuestion');
  return (
    <>
      <TitleBig role="heading">{question}</TitleBig>
      <RadioGroup
        accessibilityLabel={question}
        options={workouts.map(({ type, name }) => ({ value: type, label: t(name) }))}
        value={form.selectedTrainingType}
        onChange={form.setSelectedTrainingType}
      />
    </>
  );
});

/** The approval without challenges, in which the trainer may correct the kind of training. */
export function ScreenTrainingApproval() {
  // The provider has to be outermost, as both the body and the choice read the store from context.
  return (
    <TrainingApprovalStoreProvider version={firstApproval}>
      <Base>
        <CrossPlatformStatusBar />
        <TopBar isBack center={<HeadLine>{t('TrainingApproval:TopHeader.title')}</HeadLine>} />
        <ApprovalBody>
          <TrainingTypeChoice />
        </ApprovalBody>
      </Base>
    </TrainingApprovalStoreProvider>
  );
}
