/*
 * Lays out a card with the logo on top, the framed photo in the middle and two labelled lines
 * below. The frame takes the height that the others leave.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { GREEN_MEROVA_SHARE_IMAGE } from '@/editions/colors';
import { FONT_SANS_BOLD } from '@/editions/fonts';
import { images } from '@/editions/pictures/images';
import { CapturablePicture } from '@/ui/images/CapturablePicture';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { TextMedMerova } from '@/ui/text/texts';

/**
 * The label is nested in the outer text, so both flow and wrap as one sentence while only the
 * label is bold.
 */
function Line({ label, text }: { label: string; text: string }) {
  return (
    <TextMedMerova isCentered>
      <TextMedMerova style={styles.bold}>{label}</TextMedMerova> {text}
    </TextMedMerova>
  );
}

/** The user's own photo, framed with the logo, a trophy and two lines. */
export function FramedPhoto({ uri }: { uri: string | undefined }) {
  // Without a `uri` the frame and the trophy are still drawn, around an empty middle. The photo
  // goes through `CapturablePicture`, since the card is meant to be captured on Android too.
  return (
    <View style={styles.card}>
      <Logo edition="MEROVA" height={32} />
      <View style={styles.frame}>
        {uri ? <CapturablePicture uri={uri} /> : null}
        <CommonImage source={images.trophy} style={styles.trophy} />
      </View>
      <View>
        <Line label={t('MerovaShareScreenPreview.destination')} text={t('MerovaShareScreenPreview.healthyLifeStyle')} />
        <Line label={t('MerovaShareScreenPreview.status')} text={t('MerovaShareScreenPreview.success')} />
      </View>
    </View>
  );
}

/**
 * The negative offsets let the trophy hang over the frame's lower corner at the start side.
 * `start` follows the reading direction, so it changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', gap: 20, paddingVertical: 20 },
  frame: { flex: 1, width: '74%', borderWidth: 10, borderColor: GREEN_MEROVA_SHARE_IMAGE },
  trophy: { position: 'absolute', bottom: -20, start: -30, width: 56, height: 56 },
  bold: { fontFamily: FONT_SANS_BOLD },
});
