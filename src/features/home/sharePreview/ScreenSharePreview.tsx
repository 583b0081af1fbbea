/*
 * Previews the picture to be shared and hands the same view to `shareView`. A race gets its own
 * preview, while a weekly goal shows either the ready-made picture or the user's framed photo.
 * Both ways share one ref and one handler, so what is captured is the view on the screen. The
 * store in the route's parameters decides what is drawn.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { BACKGROUND_WHITE, MEROVA_LIGHT_GREY_3 } from '@/editions/colors';
import type { HeatResult } from '@/features/races/contract';
import { RacePicturePreview } from '@/features/races/sharing/RacePicturePreview';
import type { ScreenProps } from '@/navigation/params';
import { ModalButtonRow } from '@/ui/modals/ModalButtonRow';
import { OkButton } from '@/ui/modals/OkButton';
import { shareView } from '@/ui/sharing/shareView';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { DefaultImage } from './DefaultImage';
import { FramedPhoto } from './FramedPhoto';

/** The store that holds what the user chose to share. */
export interface SharedPictureStore {
  /** `data` is Base64 text. */
  shareImage?: { mime?: string; data: string };
  /**
   * Wins over `shareImage` in the weekly goal's preview; the race's preview does not look at it.
   */
  isShareDefaultImage?: boolean;
  /** How the heat of a race went. */
  status?: HeatResult['status'];
}

/** Shows the picture of a reached weekly goal, or of a race, as it will be shared, and shares it. */
export const ScreenSharePreview = observer(function ScreenSharePreview({ params }: ScreenProps<'SHARE_PREVIEW'>) {
  const card = useRef<ViewInstance>(null);
  const { shareImage, isShareDefaultImage, status } = params.storeToUse;
  // Draws nothing where the installed native version does not pass the gate for capturing views.
  // It stands after `useRef`, since hooks may not follow an early return.
  if (!isCurrentVersionBiggerThan(nativeVersionGates.viewCapture)) return null;

  // Builds a data address that an image can take as its source. A photo without a type is labelled
  // `image/jpeg`, and without a `shareImage` the result stays undefined.
  const photo = shareImage && `data:${shareImage.mime ?? 'image/jpeg'};base64,${shareImage.data}`;
  // The ref is read only on a press, when the preview is already mounted. The type is passed as
  // stored, without the JPEG default, so it is undefined for the ready-made picture.
  const share = () => shareView(card, shareImage?.mime);
  if (params.isRace) return <RacePicturePreview ref={card} source={photo} status={status} onPressShareButton={share} />;

  return (
    <View style={styles.screen}>
      <CrossPlatformStatusBar backgroundColor={BACKGROUND_WHITE} />
      <TopBar
        isBack
        isMerova
        isWiderCenter
        center={<HeadLine isMerova>{t('MerovaShareScreenPreview.title')}</HeadLine>}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {/* Android can capture only a view that it has not flattened away. */}
        <View ref={card} collapsable={false} testID="imageToShare" style={styles.card}>
          {isShareDefaultImage ? <DefaultImage /> : <FramedPhoto uri={photo} />}
        </View>
        <ModalButtonRow>
          <OkButton text={t('MerovaShareScreenPreview.button')} testID="shareButton" onPress={share} />
        </ModalButtonRow>
      </ScrollView>
    </View>
  );
});

/**
 * The card's height follows from its width: at 300 wide it is 300 / 0.66, or about 455, high on
 * any screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKGROUND_WHITE },
  content: { gap: 12, paddingHorizontal: '10%', paddingVertical: 16 },
  card: { aspectRatio: 0.66, borderWidth: 1, borderColor: MEROVA_LIGHT_GREY_3, backgroundColor: BACKGROUND_WHITE },
});
