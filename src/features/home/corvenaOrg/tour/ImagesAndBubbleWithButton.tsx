import guide from 'fluentui-emoji/icons/flat/man-tipping-hand-default.svg';
import openBook from 'fluentui-emoji/icons/flat/open-book.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { goBack } from '@/navigation/actions';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useServedSource } from '@/ui/served/useServedSource';
import { CorvenaText } from '@/ui/text/texts';
import { CircleButton } from './CircleButton';

const { width, height } = getScreenDimensions();

/** The drawing is 360 by 469 units, and shrinks until its button is on the screen. */
const UNIT = Math.min(width / 360, (height * 0.62) / 469);

/** Two joined circles, the perks in the upper one and the guide with his bubble in the lower. */
export function ImagesAndBubbleWithButton({
  color,
  isFeaturesOnlyPlan,
}: {
  color: string;
  isFeaturesOnlyPlan: boolean;
}) {
  return (
    <View style={styles.block}>
      <Svg width="100%" height="100%" viewBox="0 0 360 469" style={isRightToLeft() && styles.mirrored}>
        <Circle cx={230} cy={111} r={111} fill={color} />
        <Circle cx={150} cy={325.5} r={143.5} fill={color} />
      </Svg>
      <ServedPicture
        isStandInSized
        name={isFeaturesOnlyPlan ? 'tourPerksWithoutRewards' : 'tourPerks'}
        width={180 * UNIT}
        standIn={
          <Illustration
            pictures={isFeaturesOnlyPlan ? [trophy, runningShoe, openBook] : [wrappedGift, images.coinsImage, trophy]}
            size={180 * UNIT}
            style={styles.perks}
          />
        }
        style={styles.perks}
      />
      <Guide />
    </View>
  );
}

/** The guide says his two lines: in the operator's picture, whose bubble has a place for them, or beside our own. */
const Guide = observer(function Guide() {
  const isServed = useServedSource('tourGuide', undefined) !== undefined;
  const lines = (
    <>
      <CorvenaText isCentered fontSize={16}>
        {t('SelfService:homeScreenAppTour.introScreen.bubble1')}
      </CorvenaText>
      <CorvenaText isCentered fontSize={16}>
        {t('SelfService:homeScreenAppTour.introScreen.bubble2')}
      </CorvenaText>
    </>
  );
  const ok = (
    <CircleButton text={t('SelfService:homeScreenAppTour.introScreen.ok')} onPress={goBack} testID="tourIntroOk" />
  );
  if (isServed) {
    return (
      <ServedPicture name="tourGuide" width={324 * UNIT} standIn={null} style={styles.guide}>
        <View style={styles.guideLines}>{lines}</View>
        <View style={styles.guideOk}>{ok}</View>
      </ServedPicture>
    );
  }
  return (
    <>
      <View style={styles.portrait}>
        <CommonImage source={guide} width="82%" height="82%" style={isRightToLeft() && styles.mirrored} />
      </View>
      <View style={styles.bubble}>
        {lines}
        {ok}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: 360 * UNIT, height: 469 * UNIT },
  mirrored: { transform: [{ scaleX: -1 }] },
  perks: { position: 'absolute', top: 21 * UNIT, start: 140 * UNIT },
  guide: { position: 'absolute', bottom: -12 * UNIT, start: 14 * UNIT },
  guideLines: {
    position: 'absolute',
    top: '31%',
    end: '5%',
    width: '57%',
    height: '39%',
    justifyContent: 'space-evenly',
  },
  guideOk: { position: 'absolute', bottom: '8%', end: 1 },
  portrait: {
    position: 'absolute',
    top: 250 * UNIT,
    start: 22 * UNIT,
    width: 144 * UNIT,
    height: 144 * UNIT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 72 * UNIT,
    backgroundColor: theme.surface,
  },
  bubble: {
    position: 'absolute',
    bottom: 24 * UNIT,
    start: 174 * UNIT,
    end: 10 * UNIT,
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderRadius: 24,
    borderTopStartRadius: 4,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
});
