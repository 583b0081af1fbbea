import guide from 'fluentui-emoji/icons/flat/man-tipping-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { PageDots } from '@/ui/paging/PageDots';
import { CorvenaText } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { CircleButton } from './CircleButton';
import { LAST_STEP, type TourStep } from './steps';
import { stepViews } from './stepViews';

/** The guide's speech bubble: the step's texts, the progress and the way on. */
export const HomeTourTooltip = observer(function HomeTourTooltip({ step }: { step: TourStep }) {
  const { tour } = useHomeCorvenaOrgStore();
  const texts = stepViews[step].getTexts(tour).map((textKey) => t(textKey));
  useAnnouncement(texts.join(' '), true);
  return (
    <View testID={`tourStep${step}`} style={styles.bubble}>
      <View aria-live="polite" style={styles.texts}>
        {texts.map((text) => (
          <CorvenaText key={text} fontSize={16}>
            {text}
          </CorvenaText>
        ))}
      </View>
      <View style={styles.foot}>
        <CommonImage source={guide} width={68} height={68} style={[styles.guide, isRightToLeft() && styles.mirrored]} />
        <PageDots count={LAST_STEP} index={step - 1} />
        <CircleButton
          text={t(step === LAST_STEP ? 'SelfService:homeScreenAppTour.go' : 'SelfService:homeScreenAppTour.next')}
          disabled={tour.next.isRunning}
          onPress={tour.next.run}
          testID="tourNext"
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bubble: { gap: 4, paddingHorizontal: 16, paddingTop: 18, borderRadius: 24, backgroundColor: theme.surface },
  texts: { gap: 6 },
  foot: { height: 84, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  mirrored: { transform: [{ scaleX: -1 }] },
  guide: { alignSelf: 'flex-end', marginBottom: -4 },
});
