import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { measureScreenShown } from '@/core/startup/measure';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import coin from '@/resources/pictures/coins/merova.svg';
import curvedArrow from '@/resources/pictures/login/curved-arrow.svg';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { ChangingLanguageButtons } from './ChangingLanguageButtons';

/**
 * The order is that of the row. as const keeps the texts as literal types, so a mistyped key can
 * fail type checking.
 */
const STEPS = [
  { picture: runningShoe, text: 'landingMerova:text1', label: 'landingMerova:accessibility.text1' },
  { picture: coin, text: 'landingMerova:text2', label: 'landingMerova:accessibility.text2' },
  { picture: wrappedGift, text: 'landingMerova:text3', label: 'landingMerova:accessibility.text3' },
] as const;

/** Merova's first screen: the programme in three pictures. */
export const ScreenLandingMerova = observer(function ScreenLandingMerova() {
  // The empty dependency list measures once per mount, not again after a redraw such as one for a
  // new language.
  useEffect(() => measureScreenShown({ screenName: routes.LANDING_MEROVA }), []);
  return (
    <EntryFrame top={<ChangingLanguageButtons />} testID="landingMerova">
      <View accessible role="img" aria-label={t('MerovaIcon:Accessibility.label')} style={styles.logo}>
        <Logo height={58} />
      </View>
      <EntryHeading title={t('landingMerova:screenTitle')} subtitle={t('landingMerova:description')} />
      <View style={styles.programme}>
        <ArrowRow />
        <ImageRow />
      </View>
      <PendrixButton
        text={t('landingMerova:button')}
        aria-label={t('landingMerova:button.accessibility')}
        testID="landingMerovaBtn"
        style={styles.button}
        onPress={() => navigate(routes.LOGIN_MEROVA)}
      />
    </EntryFrame>
  );
});

/**
 * A plain component without memoisation, so it renders again with its parent and picks up a
 * changed direction that way.
 */
function ArrowRow() {
  // One element may stand in the tree twice, since React elements are immutable descriptions. The
  // curve is drawn for left to right and is flipped when the steps run the other way.
  const arrow = <CommonImage source={curvedArrow} width={72} height={24} style={isRightToLeft() && styles.mirrored} />;
  return (
    <View style={styles.arrows}>
      {arrow}
      {arrow}
    </View>
  );
}

/**
 * The 52-point picture plus 16 of padding on each side makes 84, and the radius of 42 is half of
 * that, which gives a circle.
 */
const Disc = ({ picture, label }: { picture: number; label: string }) => (
  <View style={styles.disc}>
    <CommonImage source={picture} width={52} height={52} accessibilityLabel={label} />
  </View>
);

const ImageRow = observer(function ImageRow() {
  return (
    <View style={styles.steps}>
      {STEPS.map(({ picture, text, label }) => (
        <View key={text} style={styles.step}>
          {picture === runningShoe ? (
            <ServedPicture
              isStandInSized
              name="merovaActivities"
              standIn={<Disc picture={picture} label={t(label)} />}
              accessibilityLabel={t(label)}
              style={styles.served}
            />
          ) : (
            <Disc picture={picture} label={t(label)} />
          )}
          <EntryText fontSize={14}>{t(text)}</EntryText>
        </View>
      ))}
    </View>
  );
});

/**
 * The side padding is about a sixth, half the width of one step. In a row 360 wide it leaves some
 * 240 for two arrows, whose centres fall near 120 and 240, on the borders between the steps. The
 * served height of 84 equals the disc's, so swapping the two does not move the captions.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginBottom: 8 },
  programme: { marginVertical: 12 },
  arrows: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: '16.6%' },
  mirrored: { transform: [{ scaleX: -1 }] },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 10, paddingHorizontal: 4 },
  served: { height: 84 },
  disc: { padding: 16, borderRadius: 42, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  button: { height: 58, marginHorizontal: 12 },
});
