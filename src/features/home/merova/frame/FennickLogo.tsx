import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_GREEN_5 } from '@/editions/colors';
import { FONT_ROUND } from '@/editions/fonts';
import { getIsInternational } from '@/editions/segments';
import { theme } from '@/editions/theme';
import fennickMark from '@/resources/pictures/home/fennick-mark.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextSmallMerova } from '@/ui/text/texts';

/** Signs the page with the supplementary plan that the programme belongs to. Abroad there is no such plan. */
export function FennickLogo() {
  // Returning null leaves no empty view behind, so the page keeps no room for the logo.
  if (getIsInternational()) return null;
  return <ServedPicture isStandInSized name="fennickLogo" standIn={<DrawnLogo />} style={styles.served} />;
}

/**
 * Being accessible as a whole, the row is one element to a screen reader, which then reads the
 * words together and does not stop at each part. The test id belongs to this drawn version and is
 * not set on the ServedPicture.
 */
function DrawnLogo() {
  return (
    <View accessible testID="fennickLogo" style={styles.row}>
      <TextSmallMerova color={theme.textMuted}>{t('HomeMerova:fennick')}</TextSmallMerova>
      <CommonImage source={fennickMark} width={26} height={26} />
      <TextSmallMerova fontSize={18} style={styles.name}>
        Fennick
      </TextSmallMerova>
    </View>
  );
}

const styles = StyleSheet.create({
  served: { alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  name: { fontFamily: FONT_ROUND, color: MEROVA_GREEN_5 },
});
