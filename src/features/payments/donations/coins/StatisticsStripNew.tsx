import revolvingHearts from 'fluentui-emoji/icons/flat/revolving-hearts.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps, trimDecimal } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Logo } from '@/ui/images/Logo';
import { Body, Caption, Figure, Strong } from '@/ui/text/typography';
import type { Fundraiser } from '../contract';
import { useShownGift } from '../useShownGift';
import { getRateTexts } from './getRateTexts';

const boxes = [
  { head: 'donations:activeDonation.infoBox1.head', field: 'destCoins', picture: images.coinsImage },
  { head: 'donations:activeDonation.infoBox2.head', field: 'currCoins', picture: revolvingHearts },
  { head: 'donations:activeDonation.infoBox3.head', field: 'myCoins', picture: images.heart },
] as const;

const LOGO_HEIGHT = 22;

/** Whose coins they are: the organisation's small logo, or the edition's where it has none. */
const SegmentLogo = observer(function SegmentLogo() {
  const uri = useRootStore().userInfoStore.segment?.theme?.competitionsAndStatisticsSmallLogo;
  if (!uri) return <Logo height={LOGO_HEIGHT} />;
  return <ImageWithCache uri={uri} resizeMode="contain" style={styles.logo} />;
});

const StatisticsSecondNew = observer(function StatisticsSecondNew({ coinsPerOneMoney: coins, sponsor }: Fundraiser) {
  const { segmentId } = useRootStore().userInfoStore;
  if (!coins) return null;
  if (sponsor) {
    return (
      <Body isCentered fontSize={15}>
        {t('donations:activeDonation.ConvertRateText1', { coins })}{' '}
        {t('donations:activeDonation.ConvertRateText3', { coins })}
      </Body>
    );
  }
  const [coinsText, moneyText] = getRateTexts(coins, segmentId);
  return (
    <View style={styles.rate}>
      <Body fontSize={15}>{coinsText}</Body>
      <SegmentLogo />
      <Body fontSize={15}>{moneyText}</Body>
    </View>
  );
});

/** The goal, what has been collected, the user's share, and what coins are worth. */
export function StatisticsStripNew(fundraiser: Fundraiser) {
  const slogan = fundraiser.customizeTexts?.donationSlogan;
  useShownGift(fundraiser);
  return (
    <Card style={styles.card} testID="donationStatistics">
      <View style={styles.boxes}>
        {boxes.map(({ head, field, picture }) => {
          const count = formatSteps(trimDecimal(fundraiser[field]));
          return (
            <View key={field} style={styles.box} testID={field}>
              <CommonImage source={picture} width={34} height={34} />
              <Caption isCentered>{t(head)}</Caption>
              <Figure>{count}</Figure>
              <Caption>{t('donations:activeDonation.infoBox.bottom', { count })}</Caption>
            </View>
          );
        })}
      </View>
      {Boolean(slogan) && (
        <Strong isCentered fontSize={15}>
          {slogan}
        </Strong>
      )}
      <StatisticsSecondNew {...fundraiser} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  boxes: { flexDirection: 'row' },
  box: { flex: 1, alignItems: 'center', gap: 2 },
  logo: { width: LOGO_HEIGHT, height: LOGO_HEIGHT },
  rate: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
