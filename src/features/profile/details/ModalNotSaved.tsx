import cloud from 'fluentui-emoji/icons/flat/cloud.svg';
import memo from 'fluentui-emoji/icons/flat/memo.svg';
import { t } from '@/core/i18n/t';
import { goBack } from '@/navigation/actions';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';

interface Props {
  isVisible: boolean;
  /** Why they are not saved, or what to do about it. */
  text: string | undefined;
  onStay: () => void;
}

/** Changes are neither dropped without a word, nor do they hold the user on the screen. */
export function ModalNotSaved({ isVisible, text, onStay }: Props) {
  function discard() {
    onStay();
    goBack();
  }

  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={<Illustration pictures={[memo, cloud]} size={112} />}
      title={t('PersonalDetails:notSaved.title')}
      description={text}
      okText={t('PersonalDetails:notSaved.stay')}
      onOkPress={onStay}
      testIdOkBtn="notSaved-stay"
      cancelText={t('PersonalDetails:notSaved.leave')}
      onCancelPress={discard}
      testID="notSaved-leave"
      onBackdropPress={onStay}
    />
  );
}
