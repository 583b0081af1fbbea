import selfie from 'fluentui-emoji/icons/flat/selfie-default.svg';
import { observer } from 'mobx-react-lite';
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { getClientName } from '@/editions/appName';
import type { ContentOption } from '@/features/content/options/ContentOptionImage';
import { contentOptions, TEAL } from '@/features/content/options/contentOptions';
import { OptionsScreen } from '@/features/content/options/OptionsScreen';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';

const BOTTOM_COINS = { end: '10%', bottom: '20%' } as const;

const SELF_RECORD: ContentOption = {
  testID: 'optionSelfRecord',
  title: 'TrainingOptions:trainingRecordedByUserSection.title',
  picture: selfie,
  served: 'ownTrainingTile',
  places: { coins: BOTTOM_COINS },
  colors: TEAL,
  isWithCoins: true,
  coinsText: 'trainings:options.earnCoins',
  onPress() {
    logAnalyticEvent(analyticEventNumbers.PRESS_SELF_RECORD_OPTION);
    navigate(routes.TRAINING_SELF_RECORD);
  },
};

const TRAINING_VIDEOS: ContentOption = {
  ...contentOptions.videos,
  title: 'TrainingOptions:trainingVideosSection.title',
  served: 'trainingVideosTile',
  places: { coins: BOTTOM_COINS },
  isWithCoins: true,
  onPress() {
    logAnalyticEvent(analyticEventNumbers.PRESS_TRAINING_VIDEOS_OPTION);
    navigate(routes.ARTICLES, { isTrainings: true });
  },
};

/** The ways of training that the user's organisation offers. */
export const ScreenTrainingOptions = observer(function ScreenTrainingOptions() {
  const { recordedTrainingByUserParams, isAllowedTrainingVideos } = useRootStore().userInfoStore;
  return (
    <OptionsScreen
      title={t('TrainingOptions:TopBar.text', { segmentName: getClientName() })}
      options={[Boolean(recordedTrainingByUserParams) && SELF_RECORD, isAllowedTrainingVideos && TRAINING_VIDEOS]}
      hasEmptyState={false}
    />
  );
});
