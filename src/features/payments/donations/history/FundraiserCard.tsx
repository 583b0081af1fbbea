import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps, trimDecimal } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Body, Caption, Strong } from '@/ui/text/typography';
import type { Fundraiser } from '../contract';
import { useDonationPictures } from '../donationPictures';

/** How far a fundraiser has come: a trophy once it has met its goal, a heart until then. */
export const FundraiserCard = observer(function FundraiserCard(fundraiser: Fundraiser) {
  const { orgName, destCoins, currCoins = 0, myCoins = 0, coinsPerOneMoney } = fundraiser;
  const { trophy, heart } = useDonationPictures();
  const percentage = destCoins ? Math.min((currCoins / destCoins) * 100, 100) : 0;
  return (
    <Card style={styles.card} testID="fundraiserCard">
      <View style={styles.row}>
        <CommonImage source={percentage === 100 ? trophy : heart} width={36} height={36} />
        <Strong style={styles.wide}>{orgName}</Strong>
        {coinsPerOneMoney ? <Strong>{`₪${formatSteps(Math.floor(currCoins / coinsPerOneMoney))}`}</Strong> : null}
      </View>
      <ProgressBar percentage={percentage} accessibilityLabel={orgName} />
      <Caption>{t('donations:progressBar.progressText', { totalSteps: formatSteps(trimDecimal(currCoins)) })}</Caption>
      <View style={styles.row}>
        <CommonImage source={images.coinsImage} width={24} height={24} />
        <Body style={styles.wide}>{t('donations:myCoins', { coins: formatSteps(trimDecimal(myCoins)) })}</Body>
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  wide: { flex: 1 },
});
