import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { getAppNameByAppType } from '@/editions/appName';
import { isIos } from '@/platform/device';
import { WarningBox } from '@/ui/cards/WarningBox';
import { hasIphoneGivenSteps } from './hasIphoneGivenSteps';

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

/** Says how to allow the steps where an iPhone has given none at all. For a place that tells of too few steps. */
export const MissingIphoneSteps = observer(function MissingIphoneSteps() {
  return useIsMissingSteps() ? (
    <WarningBox
      title={t('home:modalNotEnoughSteps.health.title')}
      text={t('home:modalNotEnoughSteps.health.text', { appName: getAppNameByAppType() })}
    />
  ) : null;
});
