import { t, type TextKey } from '@/core/i18n/t';
import { getAppNameByAppType } from '@/editions/appName';
import { convertAppTypeToSegment } from '@/editions/segments';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import type { PermissionLook } from '../permissions/look';
import { PermissionButton, PermissionRequest } from '../permissions/PermissionRequest';

interface Props {
  look: PermissionLook;
  isModal?: boolean;
  isConfirming: boolean;
  onPressConfirm: () => unknown;
  onPressDecline: () => unknown;
}

/** Why the app wants the position, with the two answers: the content of the location screen and of the home's modal. */
export function LocationRequest({ look, isModal, isConfirming, onPressConfirm, onPressDecline }: Props) {
  const confirmKey: TextKey = isModal ? 'home:modalLocation.confirmButton2' : 'locationPermission.confirmButton';
  return (
    <PermissionRequest
      look={look}
      isModal={isModal}
      pictures={look.locationPictures}
      title={t('locationPermissionScreen.common.title')}
      lines={[
        t('locationPermissionScreen.common.description1'),
        t('locationPermissionScreen.common.description2', { appName: getAppNameByAppType() }),
        t('locationPermissionScreen.common.description3', null, convertAppTypeToSegment()),
      ]}
      lastLine={isModal ? undefined : t('locationPermissionScreen.common.description4')}
    >
      <PermissionButton
        look={look}
        testID="confirmLocation"
        text={t(confirmKey)}
        isLoading={isConfirming}
        onPress={onPressConfirm}
      />
      <PendrixButton
        variant="link"
        testID="locationPermissionDeclineButton"
        text={t('locationPermission.declineButton')}
        textColor={look.linkColor}
        onPress={onPressDecline}
      />
    </PermissionRequest>
  );
}
