import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { LIGHT_GRAY_9, TEXT_LIGHT_BLACK } from '@/editions/colors';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { CoinImage } from '@/ui/images/CoinImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import { TextMed, TitleSmall } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { PublicEvent } from '../contract';

interface InfoCardProps {
  title: string;
  isHalf?: boolean;
}

export const InfoCard = observer(function InfoCard({
  title,
  isHalf,
  children,
}: InfoCardProps & { children: ReactNode }) {
  const mainColor = useMainColor();
  const readableMain = readableOnWhite(mainColor, theme.accentText);
  return (
    <Card style={[styles.card, isHalf && styles.half]}>
      <TitleSmall role="heading" color={getIsCorvenaOrg() ? LIGHT_GRAY_9 : readableMain}>
        {title}
      </TitleSmall>
      {children}
    </Card>
  );
});

export function TextCard({ text, ...cardProps }: InfoCardProps & { text?: string }) {
  if (!text) return null;
  return (
    <InfoCard {...cardProps}>
      <Line>{text}</Line>
    </InfoCard>
  );
}

const Line = ({ children }: { children: ReactNode }) => <TextMed color={TEXT_LIGHT_BLACK}>{children}</TextMed>;

/** Corvena's pictures have no coin badge, so there this card also tells what an event earns. */
export function PriceCard({ event }: { event: PublicEvent }) {
  if (!event.price && !(getIsCorvenaOrg() && event.coins)) return null;
  return (
    <InfoCard title={t('publicEventInfo:publicEventInfo.howMuch')}>
      {getIsCorvenaOrg() ? <CoinsAndPriceComponent event={event} /> : <PriceRow event={event} />}
    </InfoCard>
  );
}

/** Coins first and then the money, from left to right in every language, as on the offers. */
function PriceRow({ event: { price, priceInCoins } }: { event: PublicEvent }) {
  const money = t('publicEventInfo:publicEventInfo.price', { price });
  return (
    <View style={styles.row}>
      <View style={[styles.row, getLtrRow()]}>
        {!!priceInCoins && (
          <>
            <Line>{t('publicEventInfo:publicEventInfo.priceInCoins', { priceInCoins })}</Line>
            <CoinImage size={20} />
          </>
        )}
        <TextMed color={TEXT_LIGHT_BLACK} style={directionStyles.ltr}>
          {priceInCoins ? `+ ${money}` : money}
        </TextMed>
      </View>
    </View>
  );
}

function CoinsAndPriceComponent({ event: { price, coins } }: { event: PublicEvent }) {
  return (
    <View style={styles.rows}>
      {!!price && (
        <View style={styles.row}>
          <Line>{t('corvenaOrgHome:eventCostText')}</Line>
          <Line>{price}</Line>
          <StackedCoinsImage widthPercentage={7} />
        </View>
      )}
      {!!coins && (
        <View style={styles.row}>
          <Line>{t('corvenaOrgHome:eventEarnText')}</Line>
          <StackedCoinsImage widthPercentage={7} />
          <Line>{`\u200E+${coins}`}</Line>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  half: { width: '48.3%' },
  rows: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
