import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import envelope from 'fluentui-emoji/icons/flat/envelope-with-arrow.svg';
import incomingEnvelope from 'fluentui-emoji/icons/flat/incoming-envelope.svg';
import openMailbox from 'fluentui-emoji/icons/flat/open-mailbox-with-raised-flag.svg';
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedIllustration } from '@/ui/served/ServedIllustration';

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
  const pictures = bySegment<Scene | undefined>(segmentId, {
    default: [envelope, checkMark],
    HALVREN: [incomingEnvelope, checkMark],
    TUSLAN: [openMailbox, checkMark],
    MEROVA: undefined,
  });
  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={pictures && <ServedIllustration name="verifyMail" pictures={pictures} size={128} />}
      title={t(title, undefined, segmentId)}
      description={t(description, undefined, segmentId)}
      okText={t('more:modalVerifyEmail.text5', undefined, segmentId)}
      onOkPress={onClose}
      onBackdropPress={onClose}
      testIdOkBtn="verifyEmail-ok"
    />
  );
});
