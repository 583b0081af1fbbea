import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { PENDRIX_SEGMENT_ID } from '@/core/segmentIds';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { GreetingText, SentenceText } from './texts';

function useSegmentTheme() {
  const { isSegmentAvailable, segment } = useRootStore().userInfoStore;
  return isSegmentAvailable ? segment?.theme : undefined;
}

export const VerticalHeightBySegmentTheme = observer(function VerticalHeightBySegmentTheme() {
  const height = useRootStore().userInfoStore.theme?.homeScreenVerticalHeight;
  return height ? <View style={{ height }} /> : null;
});

/** Greets a user who has no organisation. */
export const UserName = observer(function UserName() {
  const { segmentId, name } = useRootStore().userInfoStore;
  if (segmentId !== PENDRIX_SEGMENT_ID) return null;
  return (
    <GreetingText role="heading" testID="homeGreeting" numberOfLines={1} style={styles.inset}>
      {name ? t('home:availableStepsRow.boldText', { name }) : t('home:availableStepsRow.noName')}
    </GreetingText>
  );
});

export const SegmentTopLogos = observer(function SegmentTopLogos() {
  const logos = useSegmentTheme()?.homeTopLogos;
  if (!logos?.length) return null;
  return (
    <View style={[styles.logos, styles.inset]}>
      {logos.map(({ uri, width, height }, index) => (
        <ImageWithCache key={index} uri={uri} resizeMode="contain" style={{ width, height }} />
      ))}
    </View>
  );
});

export const ExplainDepositText = observer(function ExplainDepositText() {
  const message = useSegmentTheme()?.depositMessage;
  return message ? <SentenceText style={styles.inset}>{message}</SentenceText> : null;
});

/** The organisation's logo, at the size its theme gives unless the home has one of its own. */
export const SegmentBottomLogo = observer(function SegmentBottomLogo(size: { width?: number; height?: number }) {
  const theme = useSegmentTheme();
  const { width = theme?.homeLogoBottomWidth, height = theme?.homeLogoBottomHeight } = size;
  return <ImageWithCache uri={theme?.homeLogoBottom} resizeMode="contain" style={[styles.logo, { width, height }]} />;
});

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 20 },
  logos: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { alignSelf: 'center', maxWidth: '90%' },
});
