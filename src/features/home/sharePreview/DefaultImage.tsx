import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { images } from '@/editions/pictures/images';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { SharePicture } from './SharePicture';

/** The ready-made picture of a reached weekly goal. */
export const DefaultImage = observer(function DefaultImage() {
  const { featureFlags, steps } = useHomeMerovaStore();
  // Needs both the feature flag and a number of coins other than 0. While the flags or steps are
  // not loaded, the version without coins is used.
  const isWithCoins = featureFlags?.isShowCoinsForWeeklyGoalReached && steps?.weeklyGoalCoins;
  return (
    <ServedPicture
      isCaptured
      name={isWithCoins ? 'weeklyGoalShareWithCoins' : 'weeklyGoalShare'}
      standIn={
        <View style={StyleSheet.absoluteFill}>
          <SharePicture
            pictures={[images.trophy, runningShoe, partyPopper]}
            title="home:sharePicture.title"
            text={isWithCoins ? 'home:sharePicture.withCoins' : 'home:sharePicture.text'}
            coins={formatSteps(steps?.weeklyGoalCoins)}
          />
        </View>
      }
    />
  );
});
