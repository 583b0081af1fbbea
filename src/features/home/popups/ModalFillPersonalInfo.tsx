/*
 * Greets the user by name and offers to open the screen of personal details. Both the button and a
 * press on the backdrop go through close, which reports the showing to the server and to analytics
 * before it clears the flag. The button then logs an event of its own and navigates.
 */
import memo from 'fluentui-emoji/icons/flat/memo.svg';
import { observer } from 'mobx-react-lite';
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { setModalFillPersonalInfoShowDate } from './confirmActions';
import type { PopupProps } from './HomePopups';

/** Asks the user to complete their personal details. A showing is recorded when it ends. */
export const ModalFillPersonalInfo = observer(function ModalFillPersonalInfo({ onClose }: PopupProps) {
  const { userInfoStore, screens } = useRootStore();

  function close() {
    // Without a request in the store, undefined is sent as the first-time mark. The report is not
    // awaited and its failure is only logged, so the popup closes even when the server cannot be
    // reached.
    const request = screens.storeHome.showModalFillPersonalInfo;
    setModalFillPersonalInfoShowDate(request ? request.isShowFirstTime : undefined);
    logAnalyticEvent(analyticEventNumbers.SHOW_MODAL_FILL_PERSONAL_INFO);
    onClose();
  }

  function openDetails() {
    // Closing comes first, so a press on the button logs two events, the showing and then the
    // redirect, and the flag is already cleared when the other screen opens.
    close();
    logAnalyticEvent(analyticEventNumbers.REDIRECT_TO_PERSONAL_DETAILS_MODAL_FILL_PERSONAL_INFO);
    navigate(routes.PERSONAL_DETAILS);
  }

  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[images.user, memo]} />}
      title={t('home:modalFillPersonalInfo.header.title', { userName: userInfoStore.name })}
      description={t('home:modalFillPersonalInfo.header.text')}
      okText={t('home:modalFillPersonalInfo.button.text')}
      testIdOkBtn="fillPersonalInfoOk"
      onOkPress={openDetails}
      onBackdropPress={close}
    />
  );
});
