/*
 * Shows the challenge's status as a lock that can be pressed. An offered challenge waves its lock
 * and hands the press to the parent, and a running one keeps it still and opens the progress
 * screen. With any other status an open lock appears, without a press, if the store's flag for it
 * is set, and otherwise nothing.
 */
import lockedWithKey from 'fluentui-emoji/icons/flat/locked-with-key.svg';
import unlocked from 'fluentui-emoji/icons/flat/unlocked.svg';
import { observer } from 'mobx-react-lite';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { useLoop } from '@/ui/motion/useLoop';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useHomeMerovaStore } from '../../store/HomeMerovaStore';
import { challengeStatuses } from '../records';

const LOCK_SIZE = 44;

/**
 * A positive lift moves up, as the screen's y axis points down. The tilt is in radians, so
 * pose(10, 0.3) is 10 points up and about 17 degrees clockwise. Over the wave's 2800 ms, the 11%
 * mark with that pose is reached after 308 ms.
 */
const pose = (lift: number, tilt: number) => ({ transform: [{ translateY: -lift }, { rotate: `${tilt}rad` }] });

/** Lifts the lock, swings it twice, rests and sets it down. */
const WAVE: CSSAnimationProperties = {
  animationName: {
    '0%, 100%': pose(0, 0),
    '11%, 14%, 39%, 43%': pose(10, 0.3),
    '25%, 29%, 54%, 89%': pose(10, -0.3),
  },
  animationDuration: 2800,
};

/** The state of the user's challenge at a glance: a waving lock, a still one or an open one. */
export const ChallengeIcon = observer(function ChallengeIcon({ onPressNewLock }: { onPressNewLock: () => void }) {
  const {
    challengeStatus: status,
    challengeId,
    challengeTypeId,
    isShowOpenLockChallenge,
    rootStore,
  } = useHomeMerovaStore();
  // The hook stands before the early returns and runs for a still lock too, since hooks must be
  // called in the same order at every render.
  const wave = useLoop(WAVE);
  const isOffered = status === challengeStatuses.PENDING;

  // An undefined status, as before the first answer, lands here too. A win sets the flag together
  // with a status that is neither offered nor running, which is what brings out the open lock.
  if (!isOffered && status !== challengeStatuses.PROGRESS) {
    if (!isShowOpenLockChallenge) return null;
    const label = t('MerovaChallengeItem:lock.opened');
    return (
      <ServedPicture
        name="challengeLockOpened"
        standIn={unlocked}
        width={LOCK_SIZE}
        accessibilityLabel={label}
        testID="challengeOpenedLock"
      />
    );
  }

  function onPress() {
    // The event is sent after either branch and carries the status of the render that was pressed,
    // not one that the press may have led to.
    if (isOffered) onPressNewLock();
    else navigate(routes.CHALLENGE_MEROVA, { challengeId, challengeTypeId });
    const { userId } = rootStore.userInfoStore;
    sendAnalyticsEvent(analyticsEvents.CHALLENGE_LOCK_ICON_CLICK, { status, challengeId, userId });
  }

  // Both cases share this element, and only the offered one is wrapped in the animation. The
  // label's key below ends in the status itself, so each of the two statuses needs a text of its
  // own.
  const lock = <ServedPicture name="challengeLockAndKey" width={LOCK_SIZE} standIn={lockedWithKey} />;
  return (
    <PlatformTouchable aria-label={t(`MerovaChallengeItem:lock.${status}`)} testID="challengeLock" onPress={onPress}>
      {isOffered ? <Animated.View style={wave}>{lock}</Animated.View> : lock}
    </PlatformTouchable>
  );
});
