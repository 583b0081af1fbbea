import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { HALVREN_DARK_BLUE_3, HALVREN_DARK_BLUE_4 } from '@/editions/colors';
import hills from '@/resources/pictures/home/hills.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Gradient } from '@/ui/layout/Gradient';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';

/** The frame of every generic header: the organisation's picture, at least `imageHeight` high, or else its colour. */
export const GradientOrImage = observer(function GradientOrImage({
  imageHeight = 595,
  children,
}: PropsWithChildren<{ imageHeight?: number }>) {
  const { segmentId, theme } = useRootStore().userInfoStore;
  const mainColor = useMainColor();
  const [from, to] =
    segmentId === HALVREN_SEGMENT_ID ? [HALVREN_DARK_BLUE_4, HALVREN_DARK_BLUE_3] : [mainColor, mainColor];
  const picture = theme?.homeBackgroundImage;

  return (
    <Gradient colorFrom={from} colorTo={to} style={[styles.frame, picture ? { minHeight: imageHeight } : null]}>
      <CrossPlatformStatusBar backgroundColor={from} />
      {picture ? (
        <ImageWithCache uri={picture} style={StyleSheet.absoluteFill} />
      ) : (
        <CommonImage source={hills} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      {children}
    </Gradient>
  );
});

const styles = StyleSheet.create({
  frame: { gap: 12, paddingBottom: 16, borderBottomStartRadius: 28, borderBottomEndRadius: 28, overflow: 'hidden' },
});
