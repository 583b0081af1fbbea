import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextMed, TitleBig } from '@/ui/text/texts';
import type { Referrals } from './contract';

/** What the user's invitations have brought in. */
export function InfoPanel({ friendsCount, coinsEarned }: Referrals) {
  return (
    <View style={styles.panel}>
      <InfoElement
        labelText={t('Referral:infoPanel.friends')}
        number={friendsCount}
        img={<CommonImage source={handshake} width={30} height={30} />}
      />
      <InfoElement labelText={t('Referral:infoPanel.coins')} number={coinsEarned} img={<CoinImage size={30} />} />
    </View>
  );
}

function InfoElement({ labelText, number, img }: { labelText: string; number: number; img: ReactNode }) {
  return (
    <View accessible style={styles.element}>
      <TextMed isCentered fontSize={14} color={theme.textMuted}>
        {labelText}
      </TextMed>
      <View style={styles.circle}>{img}</View>
      <TitleBig fontSize={24} color={theme.text}>
        {formatWithCommas(number)}
      </TitleBig>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', paddingTop: 18, borderTopWidth: 1, borderColor: theme.border },
  element: { flex: 1, alignItems: 'center', gap: 6 },
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 28,
    borderColor: theme.tint,
  },
});
