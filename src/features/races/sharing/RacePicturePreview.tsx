/*
 * Lays out the preview of a framed photo, with the logo above, a caption below and the share
 * button in the footer. It holds no state: the photo, the outcome, the ref and the press handler
 * come in as props. The caller captures through the ref, and because button and hashtag line sit
 * outside that view, they stay out of the picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_5, HALVREN_WHITE_TEXT } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { CapturablePicture } from '@/ui/images/CapturablePicture';
import { Logo } from '@/ui/images/Logo';
import type { HeatResult } from '../contract';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, RaceStrong } from '../look/texts';

/**
 * The const assertion keeps the keys as literal types rather than plain strings.
 */
const shareButtonTexts = {
  success: 'Halvren:Race:racePicturePreview.shareButton',
  failed: 'Halvren:Race:racePicturePreview.shareButton.fail',
} as const;

// The shades keep the white logo and text readable on any photo.
const [SHADE, CLEAR] = [withOpacity(HALVREN_DARK_BLUE_5, 0.85), withOpacity(HALVREN_DARK_BLUE_5, 0)];

interface Props extends Pick<HeatResult, 'status'> {
  /** The photo's address. */
  source: string | undefined;
  /** The frame, which is all that gets shared. */
  ref: Ref<ViewInstance>;
  /**
   * The unknown return type admits an async handler, whose promise is not awaited here.
   */
  onPressShareButton: () => unknown;
}

/**
 * With no source the frame is still drawn, with its logo and caption but without a photo.
 */
export function RacePicturePreview({ source, status, ref, onPressShareButton }: Props) {
  // Only 'success' earns the success wording. Every other status, undefined included, takes the
  // text for a failed heat.
  const outcome = status === 'success' ? 'success' : 'failed';
  return (
    <RaceScreen isBack title={t('Halvren:Race:racePicturePreview.topBar')}>
      <RaceBody
        isFestive
        footer={<RaceButton testID="shareButton" text={t(shareButtonTexts[outcome])} onPress={onPressShareButton} />}
      >
        {/* Android can capture only a view that it has not flattened away. */}
        <View ref={ref} collapsable={false} testID="imageToShare" style={styles.frame}>
          {source ? <CapturablePicture uri={source} /> : null}
          <LinearGradient colors={[SHADE, CLEAR]} style={styles.top}>
            <Logo edition="HALVREN" isWhite height={30} />
          </LinearGradient>
          <LinearGradient colors={[CLEAR, SHADE, SHADE]} style={styles.bottom}>
            <RaceStrong fontSize={18} color={HALVREN_WHITE_TEXT}>
              {t('Halvren:Race:racePicturePreview.bottomText')}
            </RaceStrong>
          </LinearGradient>
        </View>
        <RaceText fontSize={18}>
          {t('Halvren:Race:racePicturePreview.hashtag.text')}{' '}
          <RaceStrong fontSize={18}>{t('Halvren:Race:racePicturePreview.hashtag')}</RaceStrong>
        </RaceText>
      </RaceBody>
    </RaceScreen>
  );
}

/**
 * space-between holds the two shaded bands at opposite ends of the frame, and minHeight keeps it
 * open when there is little room. The larger paddings, 44 below the logo and 48 above the caption,
 * give the gradients space to fade. The lower one lists SHADE twice, so with evenly spaced colours
 * it is at full strength from its middle down.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, width: '90%', minHeight: 280, justifyContent: 'space-between' },
  top: { alignItems: 'center', paddingTop: 16, paddingBottom: 44 },
  bottom: { paddingHorizontal: 12, paddingTop: 48, paddingBottom: 20 },
});
