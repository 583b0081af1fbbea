import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import type { ScreenProps } from '@/navigation/params';
import { useOwnBack } from '@/navigation/useOwnBack';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { getCustomizeStyle } from '../permissions/look';
import { PermissionButton, PermissionRequest } from '../permissions/PermissionRequest';
import { PermissionScreen } from '../permissions/PermissionScreen';
import { requestFitnessPermissions } from './requestFitnessPermissions';

function getTexts() {
  if (getIsCorvenaOrg()) {
    return {
      title: t('AllowPermissionsNew:title'),
      lines: [t('AllowPermissionsNew:description'), t('AllowPermissionsNew:BottomDescription')],
    };
  }
  return {
    title: t('Halvren:GoogleSignIn.title'),
    lines: [t('Halvren:GoogleSignIn.description.1'), t('Halvren:GoogleSignIn.description.2')],
  };
}

/** Asks for the step data, without which the app is of no use: there is no way back from it. */
export const ScreenAllowPermissionsNew = observer(function ScreenAllowPermissionsNew({
  params: { segmentTheme, isFromFlow },
}: ScreenProps<'ALLOW_PERMISSIONS_NEW'>) {
  const look = getCustomizeStyle({ mainColor: useMainColor() });
  const request = useOneAtATime('requestFitnessPermissions', requestFitnessPermissions);
  useOwnBack();

  return (
    <PermissionScreen look={look} segmentTheme={segmentTheme}>
      <CrossPlatformStatusBar />
      <PermissionRequest look={look} pictures={look.fitnessPictures} isServed {...getTexts()}>
        <PermissionButton
          look={look}
          testID="PermissionsScreenNextBtn"
          text={t('AllowPermissionsNew.button')}
          isLoading={request.isRunning}
          onPress={() => request.run(isFromFlow)}
        />
      </PermissionRequest>
    </PermissionScreen>
  );
});
