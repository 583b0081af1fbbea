import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import envelope from 'fluentui-emoji/icons/flat/envelope-with-arrow.svg';
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Tells the user that the verification mail is on its way. */
export const ModalVerifyEmailUI = observer(function ModalVerifyEmailUI({ isVisible, onClose }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const [title, description] = getIsCorvenaOrg()
    ? (['PersonalDetailsCorvenaOrg:modal.verifyMail.title', 'PersonalDetailsCorvenaOrg:modal.text'] as const)
    : (['more:modalVerifyEmail.text6', 'more:modalVerifyEmail.text7'] as const);
  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={<Illustration pictures={[envelope, checkMark]} size={128} />}
      title={t(title, undefined, segmentId)}
      description={t(description, undefined, segmentId)}
      okText={t('more:modalVerifyEmail.text5', undefined, segmentId)}
      onOkPress={onClose}
      onBackdropPress={onClose}
      testIdOkBtn="verifyEmail-ok"
    />
  );
});
