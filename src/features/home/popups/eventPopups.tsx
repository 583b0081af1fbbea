import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import personWalking from 'fluentui-emoji/icons/flat/person-walking-default.svg';
import sun from 'fluentui-emoji/icons/flat/sun.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import { useStoreHome } from '../store/useStoreHome';
import type { PopupProps } from './HomePopups';

type Props = PopupProps & Pick<SimpleModalProps, 'mainImage' | 'title' | 'description' | 'testIdOkBtn'>;

function InvitationPopup({ onClose, onAccept, ...content }: Props & { onAccept: () => void }) {
  return (
    <SimpleModal
      {...content}
      isVisible
      okText={t('home:popups.toCompetition')}
      onOkPress={() => {
        onClose();
        onAccept();
      }}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
    />
  );
}

export function ModalReferralCompetition({ onClose }: PopupProps) {
  return (
    <InvitationPopup
      mainImage={<Illustration pictures={[images.trophy, megaphone]} />}
      title={t('home:referralCompetition.title')}
      description={t('home:referralCompetition.description')}
      testIdOkBtn="referralCompetitionOkBtn"
      onAccept={() => navigate(routes.REFERRAL_COMPETITION)}
      onClose={onClose}
    />
  );
}

export const ModalWalkingDay = observer(function ModalWalkingDay({ onClose }: PopupProps) {
  const isExtended = useStoreHome().pendrixEventPopupsParams?.isShowWalkingDayPopupExtraDays;
  return (
    <InvitationPopup
      mainImage={<Illustration pictures={[personWalking, images.trophy, sun]} />}
      title={t(isExtended ? 'home:walkingDay.extraDays.title' : 'home:walkingDay.title')}
      description={t('home:walkingDay.description')}
      testIdOkBtn="walkingDayOkBtn"
      onAccept={() => navigate(routes.WALKING_DAY_COMPETITION)}
      onClose={onClose}
    />
  );
});
