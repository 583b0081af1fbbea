import guide from 'fluentui-emoji/icons/flat/man-tipping-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { getScreenDimensions } from '@/editions/scale';
import { findServedPicture } from '@/editions/served/findServed';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { PageDots } from '@/ui/paging/PageDots';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useServedSource } from '@/ui/served/useServedSource';
import { CorvenaText } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { CircleButton } from './CircleButton';
import { LAST_STEP, type TourStep } from './steps';
import { stepViews } from './stepViews';

/** The guide's speech bubble: the step's texts, the progress and the way on. */
export const HomeTourTooltip = observer(function HomeTourTooltip({
  step,
  room,
}: {
  step: TourStep;
  /** The height that an operator's bubble may take. */
  room: number;
}) {
  const { tour } = useHomeCorvenaOrgStore();
  const texts = stepViews[step].getTexts(tour).map((textKey) => t(textKey));
  const served = useServedSource(stepViews[step].bubble, undefined);
  useAnnouncement(texts.join(' '), true);

  const drawNext = (diameter?: number) => (
    <CircleButton
      diameter={diameter}
      text={t(step === LAST_STEP ? 'SelfService:homeScreenAppTour.go' : 'SelfService:homeScreenAppTour.next')}
      disabled={tour.next.isRunning}
      onPress={tour.next.run}
      testID="tourNext"
    />
  );
  if (served) {
    const { ratio, widthPercentage = 80 } = findServedPicture(stepViews[step].bubble);
    const width = Math.min((getScreenDimensions().width * widthPercentage) / 100, room * ratio);
    return (
      <ServedPicture
        name={stepViews[step].bubble}
        width={width}
        standIn={null}
        testID={`tourStep${step}`}
        style={[styles.servedBubble, { paddingHorizontal: width * 0.15 }]}
      >
        {texts.map((text) => (
          <CorvenaText key={text} isCentered fontSize={16}>
            {text}
          </CorvenaText>
        ))}
        <PageDots count={LAST_STEP} index={step - 1} />
        {drawNext(width * 0.3)}
      </ServedPicture>
    );
  }
  return (
    <View testID={`tourStep${step}`} style={styles.bubble}>
      <View collapsable={false} aria-live="polite" style={styles.texts}>
        {texts.map((text) => (
          <CorvenaText key={text} fontSize={16}>
            {text}
          </CorvenaText>
        ))}
      </View>
      <View style={styles.foot}>
        <CommonImage source={guide} width={68} height={68} style={[styles.guide, isRightToLeft() && styles.mirrored]} />
        <PageDots count={LAST_STEP} index={step - 1} />
        {drawNext()}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  servedBubble: { alignSelf: 'center', gap: 6 },
  bubble: { gap: 4, paddingHorizontal: 16, paddingTop: 18, borderRadius: 24, backgroundColor: theme.surface },
  texts: { gap: 6 },
  foot: { height: 84, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  mirrored: { transform: [{ scaleX: -1 }] },
  guide: { alignSelf: 'flex-end', marginBottom: -4 },
});
