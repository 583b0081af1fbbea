/*
 * Turns three flags of the stores into a list of tiles, in a fixed order. As an observer it
 * renders again when a flag it has read changes. If all three are off, `OptionsScreen` shows its
 * empty state, since `hasEmptyState` keeps its default.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { getClientName } from '@/editions/appName';
import { contentOptions } from './contentOptions';
import { OptionsScreen } from './OptionsScreen';

/** The kinds of content that the user's organisation offers. */
export const ScreenContentOptions = observer(function ScreenContentOptions() {
  const { userInfoStore, sharedHome } = useRootStore();
  return (
    <OptionsScreen
      title={t('ContentOptions:topBar.text', { segmentName: getClientName() })}
      options={[
        sharedHome.isRacePromoVideo && contentOptions.racePromo,
        userInfoStore.isAllowedBelwinTrainingVideos && contentOptions.trainingsBelwin,
        userInfoStore.isAllowedLectures && contentOptions.lectures,
      ]}
    />
  );
});
