/*
 * Draws a popup that is always rendered by the home screen and shown through a flag in the home
 * store. Cancel and the backdrop only lower the flag, while the OK button lowers it and then goes
 * on to the coupon screen.
 */
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import ticket from 'fluentui-emoji/icons/flat/ticket.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { useHomeTuslanStore } from './HomeTuslanStore';

export const ModalFreeFitGym = observer(function ModalFreeFitGym() {
  const store = useHomeTuslanStore();
  const close = () => store.setIsFreeFitGymModalVisible(false);
  return (
    <SimpleModal
      isVisible={store.isFreeFitGymModalVisible}
      mainImage={<Illustration pictures={[weightLifter, ticket]} />}
      title={t('HomeTuslan:freeFitGym.title')}
      description={t('HomeTuslan:freeFitGym.description')}
      okText={t('HomeTuslan:freeFitGym.button')}
      onOkPress={() => {
        // Navigating does not touch the flag, so without this call the store would still hold the
        // popup as open after the user has left.
        close();
        navigate(routes.FIND_COUPONS_NEW);
      }}
      cancelText={t('home:popups.notNow')}
      testID="freeFitGymCloseBtn"
      onCancelPress={close}
      onBackdropPress={close}
    />
  );
});
