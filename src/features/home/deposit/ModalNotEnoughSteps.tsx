/*
 * Fills a SimpleModal with the reason why nothing can be deposited, worded for the user's segment
 * and for whether their steps come from a Garmin. The MissingIphoneSteps component stands below
 * the text for everyone, with an extra line for Tuslan's members. It keeps no state: the parent
 * mounts it, and onClose takes it away.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { MissingIphoneSteps } from '@/features/steps/access/MissingIphoneSteps';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TitleMedTuslan } from '@/ui/text/texts';
import type { PopupProps } from '../popups/HomePopups';

/** Says that there are too few steps to deposit. Tuslan's members are led on to their benefits. */
export const ModalNotEnoughSteps = observer(function ModalNotEnoughSteps({ onClose }: PopupProps) {
  const { segmentId, isGarmin } = useRootStore().userInfoStore;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  return (
    <SimpleModal
      isVisible
      mainImage={<EditionPicture name="notEnoughStepsShoes" />}
      title={t('home:modalNotEnoughSteps.text1')}
      description={t(
        isGarmin ? 'home:modalNotEnoughSteps.garmin.text2' : 'home:modalNotEnoughSteps.text2',
        null,
        segmentId,
      )}
      additionalTextLines={
        <>
          <MissingIphoneSteps />
          {isTuslan && <TitleMedTuslan>{t('home:modalNotEnoughSteps.text3')}</TitleMedTuslan>}
        </>
      }
      okText={t('home:modalWeeklyBonus.text3', null, segmentId)}
      testIdOkBtn="NotEnoughSteps"
      onOkPress={() => {
        // Closing comes before navigating, so the popup does not stay up behind the coupons. A
        // press on the backdrop only closes, for Tuslan's members too.
        onClose();
        if (isTuslan) navigate(routes.FIND_COUPONS_NEW);
      }}
      onBackdropPress={onClose}
    />
  );
});
