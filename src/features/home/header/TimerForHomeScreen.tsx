import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { Timer } from '@/features/auctions/timers/Timer';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { createText } from '@/ui/text/createText';

const Label = createText({ fontFamily: theme.fonts.bold, fontSize: 16, isUnscaled: true, color: theme.text, flex: 1 });

/** The banner that counts down to the start of the organisation's campaign. */
export const TimerForHomeScreen = observer(function TimerForHomeScreen() {
  const { userInfoStore, screens } = useRootStore();
  const campaign = userInfoStore.activeSegmentFeatures?.countDownFlags;
  if (!campaign || !screens.storeHome.isShowCampaignButton) return null;

  return (
    <View testID="campaignTimer" style={styles.banner}>
      <ServedPicture name="campaignTimer" standIn={null} />
      <ImageWithCache uri={campaign.icon} style={styles.icon} />
      <Label numberOfLines={2}>{campaign.text}</Label>
      {!!campaign.campaignStartDate && (
        <Timer isCampaignTimerFromHomeScreen auctionEndAt={campaign.campaignStartDate} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  banner: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    padding: 8,
    paddingEnd: 14,
    overflow: 'hidden',
    borderRadius: 31,
    backgroundColor: theme.surface,
  },
  icon: { width: 46, height: 46, borderRadius: 23 },
});
