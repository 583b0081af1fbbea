import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { TEXT_WHITE } from '@/editions/colors';
import { getCoin } from '@/editions/pictures/coins';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { TextBase } from '@/ui/text/texts';
import { AnswerText } from './AnswerText';
import { bold } from './question';

export function FaqHowItWorks({
  segmentId,
  isNoCouponsInSegment,
}: {
  segmentId: number | null;
  isNoCouponsInSegment?: boolean;
}) {
  const steps = [
    { picture: runningShoe, icon: 'footsteps', text: t('help:faqHowItWorks.text1') },
    { picture: mobilePhone, icon: 'phone-portrait', text: t('help:faqHowItWorks.text2', null, segmentId) },
    { picture: wrappedGift, icon: 'gift', text: t('help:faqHowItWorks.stepsText', null, segmentId) },
  ] as const;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  return steps.slice(0, isNoCouponsInSegment ? 2 : 3).map(({ picture, icon, text }, index) => (
    <View key={text} style={styles.step}>
      <AnswerText pieces={[bold(String(index + 1))]} />
      <View style={[styles.stepPicture, isTuslan && styles.tuslanPicture]}>
        {isTuslan ? (
          <Icon name={icon} size={40} color={TEXT_WHITE} />
        ) : (
          <CommonImage source={picture} width={40} height={40} />
        )}
      </View>
      <View style={styles.stepText}>
        <AnswerText pieces={[text]} />
      </View>
    </View>
  ));
}

export function FaqNoCoupons() {
  return (
    <View style={styles.centred}>
      <AnswerText pieces={[bold(t('help:faqNoCoupons.text1'))]} style={styles.centredText} />
      <AnswerText pieces={[t('help:faqNoCoupons.text2')]} style={styles.centredText} />
      <AnswerText pieces={[t('help:faqNoCoupons.text3')]} style={styles.centredText} />
      <Illustration pictures={[images.flower, images.soon]} size={120} />
    </View>
  );
}

export function FaqWhatIsMeasured() {
  return (
    <View style={styles.measures}>
      <HealthMeasureItem
        mainImage={runningShoe}
        title={t('help:measures.steps')}
        mainText={t('help:measures.steps.text')}
      />
      <HealthMeasureItem
        mainImage={bullseye}
        title={t('help:measures.goals')}
        mainText={t('help:measures.goals.text')}
      />
      <HealthMeasureItem
        mainImage={getCoin()}
        title={t('help:measures.coins')}
        mainText={t('help:measures.coins.text')}
      />
    </View>
  );
}

function HealthMeasureItem({ mainImage, title, mainText }: { mainImage: number; title: string; mainText: string }) {
  return (
    <Card style={styles.measure}>
      <CommonImage source={mainImage} width={40} height={40} />
      <TextBase style={styles.measureTitle}>{title}</TextBase>
      <TextBase style={styles.measureText}>{mainText}</TextBase>
    </Card>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 4 },
  tuslanPicture: { backgroundColor: theme.accent },
  stepPicture: { padding: 12, borderRadius: 32, backgroundColor: theme.tint },
  stepText: { flex: 1 },
  centred: { alignItems: 'center', gap: 6 },
  centredText: { textAlign: 'center' },
  measures: { flexDirection: 'row', gap: 10, paddingTop: 4 },
  measure: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  measureTitle: { fontSize: 16, fontFamily: theme.fonts.bold, color: theme.text },
  measureText: { fontSize: 14, fontFamily: theme.fonts.regular, color: theme.textMuted, textAlign: 'center' },
});
