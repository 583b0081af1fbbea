import hammer from 'fluentui-emoji/icons/flat/hammer.svg';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Timer } from '@/features/auctions/timers/Timer';
import { ExpandMark } from '@/ui/cards/ExpandMark';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { CardFrame } from './CardFrame';
import { CoinsLine } from './CoinsLine';
import type { CardViewProps } from './contract';

export function AuctionsCardView({ data, onPress }: CardViewProps<'AUCTION'>) {
  return (
    <CardFrame
      rightComponent={<LastBidCoins coins={data.lastAuctionBidCoins ?? 0} />}
      buttonText={t('corvenaOrgHome:auctionsCard:ButtonText')}
      onPress={onPress}
      testID="auctionsCard"
    >
      <View style={styles.body}>
        <View style={styles.heading}>
          <TitleBig fontSize={17} color={theme.text}>
            {t('corvenaOrgHome:auctionsCard:title')}
          </TitleBig>
          <ExpandMark />
        </View>
        <TextRegular numberOfLines={1} color={theme.text}>
          {t('corvenaOrgHome:auctionsCard:subTitle')}
        </TextRegular>
        <View style={styles.prize}>
          <ServedPicture name="corvenaAuctionStage" standIn={<View style={styles.stage} />} />
          <ImageWithCache uri={data.topImage} style={styles.picture} />
          {!!data.endAt && (
            <Timer isCampaignTimerFromHomeScreen auctionEndAt={data.endAt} styleSmallTimer={styles.timer} />
          )}
        </View>
        <TitleBig fontSize={15} isCentered numberOfLines={1} color={theme.text}>
          {data.rewardText}
        </TitleBig>
      </View>
    </CardFrame>
  );
}

function LastBidCoins({ coins }: { coins: number }) {
  return (
    <View style={styles.lastBid}>
      <ServedPicture name="corvenaAuctionHammer" standIn={hammer} />
      <View style={styles.shrinking}>
        <CoinsLine label={t('corvenaOrgHome:auctionsCard:lastBidCoins')} amount={formatWithCommas(coins)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: 14, paddingTop: 14 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  prize: { flex: 1, marginTop: 8, marginBottom: 4, paddingHorizontal: '8%', paddingBottom: 10 },
  stage: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    height: 26,
    borderRadius: 13,
    borderBottomWidth: 6,
    borderColor: theme.accent,
    backgroundColor: theme.tint,
  },
  picture: { flex: 1, borderRadius: 10 },
  timer: {
    position: 'absolute',
    top: 6,
    start: 0,
    padding: 4,
    borderRadius: 8,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  lastBid: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
});
