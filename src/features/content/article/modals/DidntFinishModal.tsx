/*
 * Tells the user why a quiz was refused, driven by the store's didntFinish field alone. Its value
 * picks both the picture and the description, and undefined renders nothing. The button and a
 * press on the backdrop both call closeModals, which clears the field and so removes the modal.
 */
import graduationCap from 'fluentui-emoji/icons/flat/graduation-cap.svg';
import headphone from 'fluentui-emoji/icons/flat/headphone.svg';
import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedIllustration } from '@/ui/served/ServedIllustration';

/**
 * The keys are the values didntFinish can take. A new source needs a picture here and a text under
 * content:didntFinish.
 */
const PICTURES = { trainings: weightLifter, podcasts: headphone, lectures: graduationCap };
/** Says that a training, podcast or lecture must be finished before its quiz. */
export const DidntFinishModal = observer(function DidntFinishModal() {
  const { didntFinish, closeModals } = useRootStore().uiStore.uiStoreArticle;
  if (!didntFinish) return null;
  // The const assertion keeps this a tuple of two pictures instead of an array of unknown length.
  const pictures = [PICTURES[didntFinish], hourglass] as const;
  return (
    <SimpleModal
      isVisible
      mainImage={
        didntFinish === 'trainings' ? (
          <ServedIllustration name="trainingNotFinished" pictures={pictures} />
        ) : (
          <Illustration pictures={pictures} />
        )
      }
      title={t('content:didntFinish.title')}
      description={t(`content:didntFinish.${didntFinish}`)}
      okText={t('content:didntFinish.button')}
      testIdOkBtn="didntFinishOkBtn"
      onOkPress={closeModals}
      onBackdropPress={closeModals}
    />
  );
});
