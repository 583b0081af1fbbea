import { useIsFocused } from '@react-navigation/native';
import lockedWithKey from 'fluentui-emoji/icons/flat/locked-with-key.svg';
import unlocked from 'fluentui-emoji/icons/flat/unlocked.svg';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { useHomeMerovaStore } from '../../store/HomeMerovaStore';
import { challengeStatuses } from '../records';

const LOCK_SIZE = 44;
const LIFT = -10;
const TILT = 0.3;

/** The state of the user's challenge at a glance: a waving lock, a still one or an open one. */
export const ChallengeIcon = observer(function ChallengeIcon({ onPressNewLock }: { onPressNewLock: () => void }) {
  const {
    challengeStatus: status,
    challengeId,
    challengeTypeId,
    isShowOpenLockChallenge,
    rootStore,
  } = useHomeMerovaStore();
  const isOffered = status === challengeStatuses.PENDING;

  if (!isOffered && status !== challengeStatuses.PROGRESS) {
    if (!isShowOpenLockChallenge) return null;
    const label = t('MerovaChallengeItem:lock.opened');
    return (
      <CommonImage
        source={unlocked}
        width={LOCK_SIZE}
        height={LOCK_SIZE}
        accessibilityLabel={label}
        testID="challengeOpenedLock"
      />
    );
  }

  function onPress() {
    if (isOffered) onPressNewLock();
    else navigate(routes.CHALLENGE_MEROVA, { challengeId, challengeTypeId });
    const { userId } = rootStore.userInfoStore;
    sendAnalyticsEvent(analyticsEvents.CHALLENGE_LOCK_ICON_CLICK, { status, challengeId, userId });
  }

  const lock = <CommonImage source={lockedWithKey} width={LOCK_SIZE} height={LOCK_SIZE} />;
  return (
    <PlatformTouchable aria-label={t(`MerovaChallengeItem:lock.${status}`)} testID="challengeLock" onPress={onPress}>
      {isOffered ? <Waving>{lock}</Waving> : lock}
    </PlatformTouchable>
  );
});

const moveTo = (value: number, afterMillisec = 0) => withDelay(afterMillisec, withTiming(value, { duration: 300 }));

/** Lifts its content, swings it twice, rests and sets it down, every 2.8 seconds. */
function Waving({ children }: PropsWithChildren) {
  const offset = useSharedValue(0);
  const tilt = useSharedValue(0);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    const swings = [moveTo(TILT), moveTo(-TILT, 100), moveTo(TILT, 100), moveTo(-TILT, 100), moveTo(0, 1000)];
    offset.set(withRepeat(withSequence(moveTo(LIFT), moveTo(0, 2200)), -1));
    tilt.set(withRepeat(withSequence(...swings), -1));
    return () => [offset, tilt].forEach((value) => cancelAnimation(value));
  }, [isFocused, offset, tilt]);

  const motion = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }, { rotate: `${tilt.get()}rad` }],
  }));
  return <Animated.View style={motion}>{children}</Animated.View>;
}
