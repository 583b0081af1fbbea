import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { CorvenaText, TextMedCentered } from '@/ui/text/texts';
import type { PopupProps } from '../../popups/HomePopups';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';

/** Explains the coins that a day at the goal earns. */
export const ModalBonus = observer(function ModalBonus({ onClose }: PopupProps) {
  const { dailyStepsGoal, coinsPerDay, rootStore } = useHomeCorvenaOrgStore();

  function openMyActivity() {
    const { userId, segmentId } = rootStore.userInfoStore;
    onClose();
    sendAnalyticsEvent(analyticsEvents.HOME_BONUS_POPUP_OK, { userId, segmentId });
    navigate(routes.MY_STATISTICS);
  }

  return (
    <PendrixCommonModal
      isVisible
      okText={t('corvenaOrgHome:cards.weeklyBonus.buttonText')}
      onOkPress={openMyActivity}
      onBackdropPress={onClose}
      testID="modalBonus"
    >
      <CloseIconButton onPressClose={onClose} testID="modalBonusClose" />
      <Illustration pictures={[images.coinsImage, footprints]} />
      <CorvenaText role="heading" marginTop={12}>
        {t('corvenaOrgHome:bonus.title', { coinsPerDay })}
      </CorvenaText>
      <TextMedCentered color={TEXT_LIGHT_BLACK} marginTop={8}>
        {t('corvenaOrgHome:bonus.description', { steps: formatWithCommas(dailyStepsGoal) })}
      </TextMedCentered>
    </PendrixCommonModal>
  );
});
