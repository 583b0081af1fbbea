import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { cardIcons } from '@/features/health/cards/cardIcons';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { CommonBanner } from './CommonBanner';

/** A last push towards today's steps goal. */
export const BannerCurrentSteps = observer(function BannerCurrentSteps() {
  const store = useHomeMerovaStore();
  const { todayResult = 0, dailyGoal = 0 } = store.steps ?? {};
  const isAsked = store.isBannerCurrentStepsVisible;
  const isApt = todayResult < dailyGoal && store.isShowingTodayData && !store.isTourOn;

  useEffect(() => {
    if (isAsked && !isApt) store.closeBanner();
  }, [isAsked, isApt, store]);

  if (!isAsked || !isApt) return null;
  return (
    <CommonBanner
      pictures={[cardIcons.stepsCard, bullseye]}
      title={t('HomeMerova:bannerCurrentSteps.title')}
      text={t('HomeMerova:bannerCurrentSteps.text', {
        todaySteps: formatSteps(todayResult),
        stepsLeft: formatSteps(dailyGoal - todayResult),
      })}
      buttonText={t('HomeMerova:bannerCurrentSteps.button')}
      colorMode={store.bannerColorMode}
      onClosed={store.closeBanner}
    />
  );
});
