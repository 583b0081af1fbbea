import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { withOpacity } from '@/editions/contrast';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { useCountUp } from '@/ui/progress/useCountUp';
import { directionStyles } from '@/ui/text/direction';
import { TextSmall, TitleBig } from '@/ui/text/texts';
import { TourZone } from '@/ui/tour/TourZone';
import { useMainColor } from '@/ui/useMainColor';
import { NO_FIGURE } from '../../deposit/formatAvailableSteps';
import { useStoreHome } from '../../store/useStoreHome';
import { tourZones } from '../tour/steps';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { calcPercentage } from './calcPercentage';

const RING_SIZE = 156;

/** Today's steps in a ring, between the daily goal and what meeting it is worth. */
export const DailyProgress = observer(function DailyProgress() {
  const { dailySteps, dailyStepsGoal, coinsPerDay } = useHomeCorvenaOrgStore();
  const storeHome = useStoreHome();
  const mainColor = useMainColor();
  const isGoalMet = dailyStepsGoal > 0 && dailySteps >= dailyStepsGoal;

  return (
    <View style={styles.row}>
      <Figure
        picture={bullseye}
        value={formatWithCommas(dailyStepsGoal)}
        label={t('corvenaOrgHome:progress.goal')}
        onPress={() => navigate(routes.MY_STATISTICS)}
        testID="dailyGoal"
      />
      <TourZone name={tourZones.circle} style={styles.disc}>
        <ProgressRing
          percentage={calcPercentage({ dailySteps, dailyStepsGoal })}
          size={RING_SIZE}
          strokeWidth={12}
          color={isGoalMet ? theme.success : mainColor}
          trackColor={withOpacity(mainColor, 0.2)}
          accessibilityLabel={t('corvenaOrgHome:progress.goal')}
        >
          <CommonImage source={isGoalMet ? trophy : runningShoe} width={32} height={32} />
          {storeHome.dailySteps === undefined ? <Count>{NO_FIGURE}</Count> : <StepsCount steps={dailySteps} />}
          <TextSmall color={theme.textMuted}>
            {t('corvenaOrgHome:progress.stepsToday', { count: dailySteps })}
          </TextSmall>
        </ProgressRing>
      </TourZone>
      {coinsPerDay > 0 ? (
        <Figure
          picture={images.coinsImage}
          value={`+${coinsPerDay}`}
          label={t('corvenaOrgHome:progress.bonus')}
          onPress={() => storeHome.showPopup('modalWeeklyBonusIsVisible')}
          testID="dailyBonus"
        />
      ) : (
        <View style={styles.figure} />
      )}
    </View>
  );
});

function Count({ children }: { children: string }) {
  return (
    <TitleBig fontSize={30} lineHeight={36} color={theme.text} testID="dailySteps">
      {children}
    </TitleBig>
  );
}

const StepsCount = ({ steps }: { steps: number }) => <Count>{formatWithCommas(useCountUp(steps))}</Count>;

interface FigureProps {
  picture: PictureSource;
  value: string;
  label: string;
  onPress: () => void;
  testID: string;
}

function Figure({ picture, value, label, ...touchable }: FigureProps) {
  return (
    <PlatformTouchable {...touchable} style={styles.figure}>
      <View style={styles.badge}>
        <CommonImage source={picture} width={26} height={26} />
      </View>
      <TitleBig fontSize={17} color={theme.text} style={directionStyles.ltr}>
        {value}
      </TitleBig>
      <TextSmall isCentered color={theme.text}>
        {label}
      </TextSmall>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8, paddingBottom: 8 },
  disc: { padding: 7, borderRadius: RING_SIZE, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  figure: { flex: 1, alignItems: 'center' },
  badge: {
    marginBottom: 4,
    padding: 9,
    borderRadius: 22,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});
