/*
 * Shows the congratulation for a reached weekly goal, with its coins if there are any to name, and
 * a share button. Depending on a feature flag, the button either swaps this popover for the share
 * options or shares a picture directly. That picture is rendered within this content, so it exists
 * only while the popover does.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { analyticEventsClient } from '@/core/analytics/analyticsEvents';
import { logAnalytic } from '@/core/analytics/sendAnalytics';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { images } from '@/editions/pictures/images';
import { CardButton } from '@/features/health/cards/CardButton';
import { CardStrong, CardText } from '@/features/health/cards/cardTexts';
import { PopupBackground } from '@/features/health/goals/PopupBackground';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { CommonImage } from '@/ui/images/CommonImage';
import { shareView } from '@/ui/sharing/shareView';
import { DefaultImage } from '../../sharePreview/DefaultImage';
import { UnseenPicture } from '../../sharePreview/UnseenPicture';
import { offerShareOptions } from '../popups/followUps';
import type { WeeklyGoalName } from './weeklyGoals';

/**
 * Used when the coins' feature flag is off or there is no amount to name; only this fallback
 * differs between the two goals.
 */
const withoutCoins = {
  steps: 'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text3',
  intenseActivity: 'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text4',
} as const;

/** Congratulates on a weekly goal, and offers to share it. */
export const GoalReachedPopoverContent = observer(function GoalReachedPopoverContent({
  name,
}: {
  name: WeeklyGoalName;
}) {
  const store = useHomeMerovaStore();
  // Points at the `UnseenPicture` below, which has to be mounted before `shareView` can use it.
  const picture = useRef<ViewInstance>(null);
  const coins = formatSteps(store.steps?.weeklyGoalCoins);

  const share = useOneAtATime('shareWeeklyGoal', async () => {
    if (store.featureFlags?.isShowGoalReachedPopupStepsWeeklyWithShareImg) {
      // The popover is dismissed first and the share options follow after the delay in
      // `offerShareOptions`, so the one does not open over the other. Returning here also skips
      // the direct sharing and its analytics event.
      store.setWeeklyPopover(undefined);
      return offerShareOptions(store);
    }
    await shareView(picture);
    // Logged only after `shareView` has resolved; if it rejects, no event is sent.
    logAnalytic({
      type: analyticEventsClient.SHARE_WEEKLY_GOAL_REACHED,
      screenName: 'pop_over_reached_weekly_goal_home_screen',
    });
  });

  return (
    <View style={styles.content}>
      <PopupBackground height={112} />
      <CommonImage source={images.trophy} width={84} height={84} />
      <CardStrong role="heading" fontSize={19}>
        {t('HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text1')}
      </CardStrong>
      <CardText fontSize={15}>
        {store.featureFlags?.isShowCoinsForWeeklyGoalReached && coins
          ? t('HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text2', { coins })
          : t(withoutCoins[name])}
      </CardText>
      <CardButton
        text={t('HomeMerova:weeklyStatus.weeklyGoalReachedPopover.button')}
        iconName="share-social"
        testID="shareWeeklyGoal"
        onPress={share.run}
        style={styles.button}
      />
      <UnseenPicture ref={picture}>
        <DefaultImage />
      </UnseenPicture>
    </View>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, padding: 24 },
  button: { marginTop: 8 },
});
