import cloud from 'fluentui-emoji/icons/flat/cloud.svg';
import memo from 'fluentui-emoji/icons/flat/memo.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { goBack } from '@/navigation/actions';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { usePersonalDetailsStore } from './PersonalDetailsStore';

/** Leaving is what saves, so a failed save must neither lose the changes nor hold the user on the screen. */
export const ModalNotSaved = observer(function ModalNotSaved() {
  const { saveError, setSaveError } = usePersonalDetailsStore();
  const stay = () => setSaveError(undefined);

  function discard() {
    stay();
    goBack();
  }

  return (
    <SimpleModal
      isVisible={Boolean(saveError)}
      mainImage={<Illustration pictures={[memo, cloud]} size={112} />}
      title={t('PersonalDetails:notSaved.title')}
      description={saveError}
      okText={t('PersonalDetails:notSaved.stay')}
      onOkPress={stay}
      testIdOkBtn="notSaved-stay"
      cancelText={t('PersonalDetails:notSaved.leave')}
      onCancelPress={discard}
      testID="notSaved-leave"
      onBackdropPress={stay}
    />
  );
});
