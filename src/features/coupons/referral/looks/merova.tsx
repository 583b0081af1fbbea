import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import type { KitTextProps } from '@/ui/text/createText';
import { TextMedMerova } from '@/ui/text/texts';
import { generalLook, Presents, type ReferralLook } from './general';

const PICTURE_SIZE = 22;

function Line({ picture, style, ...textProps }: KitTextProps & { picture?: ReactNode }) {
  return (
    <View style={styles.line}>
      <TextMedMerova isCentered fontSize={15} {...textProps} style={[styles.text, style]} />
      {picture}
    </View>
  );
}

const draw = (source: number) => <CommonImage source={source} width={PICTURE_SIZE} height={PICTURE_SIZE} />;

const MerovaExplanationText = observer(function MerovaExplanationText({ coins }: { coins: number }) {
  const { featureFlags } = useRootStore().userInfoStore;
  if (!featureFlags?.isVersion4Merova) return <Line>{t('Referral:explenationText.merova.old', { coins })}</Line>;
  return (
    <View style={styles.lines}>
      <Line picture={<CoinImage size={PICTURE_SIZE} />}>{t('Referral:explenationText.merova.1', { coins })}</Line>
      <Line picture={draw(wrappedGift)}>{t('Referral:explenationText.merova.2')}</Line>
      <Line>{t('Referral:explenationText.merova.3')}</Line>
    </View>
  );
});

export const merovaLook: ReferralLook = {
  TopBar: generalLook.TopBar,
  Offer: ({ coinsToFriend }) => (
    <>
      <Presents />
      <MerovaExplanationText coins={coinsToFriend} />
    </>
  ),
  Footer: () => (
    <View style={styles.lines}>
      <Line picture={draw(images.heartIconMerovaReferral)} style={styles.bold}>
        {t('Referral:explenationText.merova.4')}
      </Line>
      <Line fontSize={13}>{t('Referral:explenationText.merova.5')}</Line>
    </View>
  ),
  getShareText: ({ featureFlags }) => t(`Referral:merova.instructions${featureFlags?.isVersion4Merova ? '' : '.old'}`),
};

const styles = StyleSheet.create({
  lines: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1 },
  bold: { fontFamily: theme.fonts.bold },
});
