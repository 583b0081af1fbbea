import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { firstNameOf } from '@/core/user/firstNameOf';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { MissingIphoneSteps } from '@/features/steps/access/MissingIphoneSteps';
import { SwipeToConvert } from '@/features/steps/swipe/SwipeToConvert';
import { Gradient } from '@/ui/layout/Gradient';
import { TitleBig } from '@/ui/text/texts';
import { TourZone } from '@/ui/tour/TourZone';
import { useMainColor } from '@/ui/useMainColor';
import { useStoreHome } from '../../store/useStoreHome';
import { STEP_THREE, STEP_TWO, tourZones } from '../tour/steps';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { DailyProgress } from './DailyProgress';

const SWIPE_ROOM = 84;
/** How far the backdrop reaches under the cards. */
const OVERLAP = 96;

/** The top of the home, on a wash of the organisation's colour: a greeting, the swipe and today's progress. */
export const Hero = observer(function Hero() {
  const mainColor = useMainColor();
  const hasCards = useHomeCorvenaOrgStore().homeCardsDataArr.length > 0;
  const name = firstNameOf(useRootStore().userInfoStore.name?.trim() ?? '');

  return (
    <View style={!hasCards && styles.alone}>
      <View style={[styles.backdrop, { bottom: hasCards ? -OVERLAP : -16 }]}>
        <Gradient flex={1} colorFrom={withOpacity(mainColor, 0)} colorTo={withOpacity(mainColor, 0.55)} />
      </View>
      <TitleBig role="heading" isCentered numberOfLines={1} color={theme.text} style={styles.greeting}>
        {name ? t('corvenaOrgHome:greeting', { name }) : t('corvenaOrgHome:greeting.noName')}
      </TitleBig>
      <Swipe />
      <DailyProgress />
      <MissingSteps />
    </View>
  );
});

/** Folds away while there is nothing to convert, unless the tour is explaining it or the whole top of the home. */
const Swipe = observer(function Swipe() {
  const { conversion, tour } = useHomeCorvenaOrgStore();
  const step = tour.tourCurrentStep;
  const isShown = conversion.isShown || (step !== undefined && step <= STEP_THREE);
  return (
    <Animated.View
      style={[
        styles.swipe,
        { height: isShown ? SWIPE_ROOM : 0, transitionProperty: 'height', transitionDuration: 300 },
      ]}
    >
      {isShown && (
        <TourZone name={tourZones.swipe}>
          <SwipeToConvert
            conversion={conversion}
            isLocked={tour.isOnSelfServiceTour}
            isHandShown={step === STEP_TWO && tour.canConvert}
          />
        </TourZone>
      )}
    </Animated.View>
  );
});

/** An iPhone that keeps its steps to itself leaves this home at 0, without a swipe that could say why. */
const MissingSteps = observer(function MissingSteps() {
  const { tour } = useHomeCorvenaOrgStore();
  if (useStoreHome().dailySteps !== 0 || tour.tourCurrentStep !== undefined) return null;
  return (
    <View style={styles.missingSteps}>
      <MissingIphoneSteps />
    </View>
  );
});

const styles = StyleSheet.create({
  alone: { marginBottom: 32 },
  backdrop: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    overflow: 'hidden',
    borderBottomStartRadius: 36,
    borderBottomEndRadius: 36,
    backgroundColor: theme.surface,
  },
  greeting: { height: 40, lineHeight: 32, paddingHorizontal: 16 },
  swipe: { zIndex: 1 },
  missingSteps: { marginHorizontal: 16, borderRadius: theme.radius.field, backgroundColor: theme.surface },
});
