import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { SharePicture } from './SharePicture';

/** The ready-made picture of a reached weekly goal. */
export const DefaultImage = observer(function DefaultImage() {
  const isWithCoins = useRootStore().userInfoStore.featureFlags?.isShowCoinsForWeeklyGoalReached;
  return (
    <SharePicture
      pictures={[images.trophy, runningShoe, partyPopper]}
      title="home:sharePicture.title"
      text={isWithCoins ? 'home:sharePicture.withCoins' : 'home:sharePicture.text'}
    />
  );
});
