/*
 * Lays out one tour step's arrow, titles, text, button and page dots below the lit zone. The
 * parent supplies the step and the zone's lower edge, and `onContinue` hands control back to it.
 * The texts can scroll, so a long translation on a small screen does not push the button away.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import arrow from '@/resources/pictures/onboarding/arrow.svg';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { CommonImage } from '@/ui/images/CommonImage';
import { PageDots } from '@/ui/paging/PageDots';
import { MerovaTitle, TextMedMerova } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { type TourStep, tourSteps } from './tourSteps';

/**
 * Compared with the window's height: at 689 the arrow is dropped and the titles shrink from 21 to
 * 19, while at 690 both stay full.
 */
const SHORT_WINDOW = 690;
/**
 * Added to the safe area's bottom inset, so an inset of 34 puts the tooltip's lower edge 98 above
 * the screen's.
 */
const TAB_BAR_CLEARANCE = 64;

interface Props {
  step: TourStep;
  /**
   * Counts from 1 like the keys of `tourSteps`, whereas the dots count from 0, so step 1 lights
   * dot 0.
   */
  order: number;
  /** Where the lit zone ends. Until that is known, only the button shows. */
  top: number | undefined;
  onContinue: () => void;
}

/** A step's explanation, between its zone and the bottom of the screen. */
export function TourTooltip({ step, order, top, onContinue }: Props) {
  const isShort = useSafeAreaFrame().height < SHORT_WINDOW;
  const { bottom } = useSafeAreaInsets();
  // Reads the step as one message: for step 2, both titles and then the text, joined by spaces.
  useAnnouncement([...step.titles, ...(step.text ? [step.text] : [])].map((key) => t(key)).join(' '), true);
  return (
    <View style={[styles.tooltip, { top, bottom: bottom + TAB_BAR_CLEARANCE }]}>
      {top !== undefined && (
        // Phones know `aria-live` on views, and not on a scroller.
        <ScrollView accessibilityLiveRegion="polite" contentContainerStyle={styles.texts}>
          {!isShort && <CommonImage source={arrow} tintColor={TEXT_WHITE} width={52} height={68} />}
          <View>
            {step.titles.map((title) => (
              <MerovaTitle key={title} color={TEXT_WHITE} fontSize={isShort ? 19 : 21}>
                {t(title)}
              </MerovaTitle>
            ))}
          </View>
          {step.text && (
            <TextMedMerova isCentered color={TEXT_WHITE}>
              {t(step.text)}
            </TextMedMerova>
          )}
        </ScrollView>
      )}
      <ContinueButtonMerova text={t('OnboardingMerovaStep1:text.button')} testID="tourNext" onPress={onContinue} />
      <PageDots count={Object.keys(tourSteps).length} index={order - 1} color={TEXT_WHITE} />
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', start: 28, end: 28, gap: 4 },
  texts: { alignItems: 'center', gap: 10, paddingTop: 20, paddingBottom: 8 },
});
