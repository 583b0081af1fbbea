/*
 * Draws a weekly goal's icon, figures and bar, and owns the popover that explains them. Pressing
 * the row sets the goal's flag in the store, and the popover follows that flag, so the open state
 * lives in the store and not in this component. The goal's progress decides whether the popover
 * congratulates or reports what is done so far.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { MEROVA_GREY_3 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { getBarPercentage } from '@/features/health/cards/barPercentage';
import { CardStrong } from '@/features/health/cards/cardTexts';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Popover } from '@/ui/sheets/Popover';
import { TextMedMerova } from '@/ui/text/texts';
import { GoalProgressPopoverContent } from './GoalProgressPopoverContent';
import { GoalReachedPopoverContent } from './GoalReachedPopoverContent';
import { getWeeklyProgress, type WeeklyGoalName, weeklyGoals } from './weeklyGoals';

const ARROW_SIZE = { width: 24, height: 14 };

interface Props {
  name: WeeklyGoalName;
  /** It opens no popover. */
  isLocked?: boolean;
}

/** One weekly goal's figures and bar. A press tells more in a popover. */
export const WeeklyGoalRow = observer(function WeeklyGoalRow({ name, isLocked }: Props) {
  const store = useHomeMerovaStore();
  // Ties the popover to the row, whose position it needs as its anchor.
  const row = useRef<ViewInstance>(null);
  // Follows the window, so the popover stays at nine tenths of it after a rotation: 360 in a
  // window 400 wide.
  const { width } = useWindowDimensions();
  // `openFlag` is the name of a store field. The same name is passed to `setWeeklyPopover` and
  // read back in `isVisible`, so the two must not drift apart.
  const { icon, color, title, openFlag } = weeklyGoals[name];
  // A goal that is missing or 0 is shown as '---' and never counts as reached, so its row opens
  // the progress content.
  const { actual, goal, isReached } = getWeeklyProgress(store, name);
  // Shared by the popover's own closing and its close button. `isLocked` has no part in this: it
  // only disables the press, while visibility depends on the flag alone.
  const close = () => store.setWeeklyPopover(undefined);

  return (
    <>
      <PlatformTouchable
        ref={row}
        disabled={isLocked}
        testID={`weeklyGoal-${name}`}
        onPress={() => store.setWeeklyPopover(openFlag)}
      >
        <View style={styles.figures}>
          <CommonImage source={icon} width={26} height={26} />
          <TextMedMerova fontSize={14} style={styles.text}>
            <CardStrong>{formatSteps(actual)}</CardStrong>{' '}
            {t(`HomeMerova:weeklyStatus.${name}`, { goalDisplay: goal ? formatSteps(goal) : '---' })}
          </TextMedMerova>
        </View>
        <ProgressBar
          percentage={getBarPercentage(actual, goal)}
          color={color}
          accessibilityLabel={t(title)}
          style={styles.track}
        />
      </PlatformTouchable>
      <Popover
        isVisible={store[openFlag]}
        anchor={row}
        onClose={close}
        width={width * 0.9}
        arrowSize={ARROW_SIZE}
        arrowPosition={isReached ? 0 : -0.7}
        accessibilityLabel={t(title)}
        testID="weeklyPopover"
        style={styles.bubble}
      >
        {isReached ? <GoalReachedPopoverContent name={name} /> : <GoalProgressPopoverContent name={name} />}
        <CloseIconButton onPressClose={close} testID="weeklyPopoverClose" />
      </Popover>
    </>
  );
});

/**
 * The bubble has no padding because both contents bring their own 24, and it clips them to its
 * rounded corners.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 6 },
  text: { flex: 1 },
  track: { height: 16, borderWidth: 1, borderColor: MEROVA_GREY_3, backgroundColor: theme.surface },
  bubble: { padding: 0, borderRadius: 30, overflow: 'hidden' },
});
