import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { getAppNameByAppType } from '@/editions/appName';
import { hasIphoneGivenSteps } from '@/features/steps/access/hasIphoneGivenSteps';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import { WarningBox } from '@/ui/cards/WarningBox';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TitleMedTuslan } from '@/ui/text/texts';
import type { PopupProps } from '../popups/HomePopups';

/** Whether this iPhone must be keeping its steps to itself. Those of a watch come from its maker. */
function useIsMissingSteps(): boolean {
  const { isGarmin, isFitbit } = useRootStore().userInfoStore;
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    if (!isIos() || isGarmin || isFitbit) return;
    hasIphoneGivenSteps().then(
      (hasGiven) => setIsMissing(!hasGiven),
      (error: unknown) => logException(error, 'hasIphoneGivenSteps'),
    );
  }, [isGarmin, isFitbit]);
  return isMissing;
}

/** Says that there are too few steps to deposit. Tuslan's members are led on to their benefits. */
export const ModalNotEnoughSteps = observer(function ModalNotEnoughSteps({ onClose }: PopupProps) {
  const { segmentId, isGarmin } = useRootStore().userInfoStore;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  const isMissingSteps = useIsMissingSteps();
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
          {isMissingSteps && (
            <WarningBox
              title={t('home:modalNotEnoughSteps.health.title')}
              text={t('home:modalNotEnoughSteps.health.text', { appName: getAppNameByAppType() })}
            />
          )}
          {isTuslan && <TitleMedTuslan>{t('home:modalNotEnoughSteps.text3')}</TitleMedTuslan>}
        </>
      }
      okText={t('home:modalWeeklyBonus.text3', null, segmentId)}
      testIdOkBtn="NotEnoughSteps"
      onOkPress={() => {
        onClose();
        if (isTuslan) navigate(routes.FIND_COUPONS_NEW);
      }}
      onBackdropPress={onClose}
    />
  );
});
