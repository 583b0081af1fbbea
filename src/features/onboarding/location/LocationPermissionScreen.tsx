import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import type { ScreenProps } from '@/navigation/params';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { getCustomizeStyle } from '../permissions/look';
import { PermissionScreen } from '../permissions/PermissionScreen';
import { endLocationQuestion, startGpsAuthFlow } from './gpsAuthFlow';
import { LocationRequest } from './LocationRequest';

/** The end of an organisation's sign-up: allow the position or skip it. Both answers lead to the same place. */
export const LocationPermissionScreen = observer(function LocationPermissionScreen({
  params: { segmentTheme },
}: ScreenProps<'LOCATION_PERMISSION_SCREEN'>) {
  const usersColor = useMainColor();
  const mainColor = segmentTheme?.mainColor ?? usersColor;
  const look = getCustomizeStyle({ mainColor });
  const confirm = useOneAtATime('LocationPermissionScreen-confirm', startGpsAuthFlow);
  const decline = useOneAtATime('LocationPermissionScreen-decline', endLocationQuestion);

  return (
    <PermissionScreen look={look} segmentTheme={segmentTheme}>
      <CrossPlatformStatusBar backgroundColor={getAppType() === appTypes.TUSLAN ? undefined : mainColor} />
      <LocationRequest
        look={look}
        isConfirming={confirm.isRunning}
        onPressConfirm={() => confirm.run(segmentTheme)}
        onPressDecline={() => !confirm.isRunning && decline.run(segmentTheme)}
      />
    </PermissionScreen>
  );
});
