/*
 * Plays one mindfulness session, with its states of loading, failure and unpaid reward. The
 * route's sessionId creates a store through the provider, and the components below share that
 * store through context instead of props. Session picks between the unpaid page and the player,
 * and Playing picks between a video failure and the loaded content.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useOnBlur, useOnFocus } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Animation } from '@/platform/animation';
import { Base } from '@/ui/layout/Base';
import { FailedState } from '@/ui/states/FailedState';
import { LoadState } from '@/ui/states/LoadState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { BackIcon } from '../BackIcon';
import { RoundButton } from './RoundButton';
import { SessionVideo } from './SessionVideo';
import { MindfulnessSessionStoreProvider, useMindfulnessSessionStore } from './StoreMindfulnessSession';
import { UnpaidSession } from './UnpaidSession';

/**
 * Nothing is drawn until there is a source and the video has loaded. After that isBreathing only
 * starts and halts the animation; it stays mounted, so a pause does not remove it from the screen.
 */
const BreathingAnimation = observer(function BreathingAnimation() {
  const { animationSource, isVideoLoaded, isBreathing } = useMindfulnessSessionStore();
  if (!animationSource || !isVideoLoaded) return null;
  return (
    <Animation
      testID="breathingAnimation"
      source={animationSource}
      loop
      isPlaying={isBreathing}
      style={styles.animation}
    />
  );
});

/**
 * The icon and the switch state both come from isPlayBreathing, so they cannot disagree. While the
 * breathing stands still the button is disabled and the voice cannot be toggled. The toggle can be
 * passed unwrapped because BreathingVoice binds its methods.
 */
const ToggleBreathingButton = observer(function ToggleBreathingButton() {
  const { voice, isBreathing } = useMindfulnessSessionStore();
  return (
    <RoundButton
      testID="toggleBreathingButton"
      role="switch"
      aria-checked={voice.isPlayBreathing}
      accessibilityLabel={t('mindfulness:session.voice')}
      iconName={voice.isPlayBreathing ? 'volume-high' : 'volume-mute'}
      disabled={!isBreathing}
      onPress={voice.toggle}
      style={styles.toggle}
    />
  );
});

/**
 * The video error is checked ahead of the load, since the session's data may have loaded well
 * while its video failed. Its retry goes to retryVideo rather than to the load.
 */
const Playing = observer(function Playing() {
  const store = useMindfulnessSessionStore();
  if (store.videoError) return <FailedState error={store.videoError} onRetry={store.retryVideo} />;
  return (
    <LoadState load={store.load}>
      {({ video_url, title }) => (
        <>
          <SessionVideo uri={video_url} title={title} />
          <BreathingAnimation />
          <ToggleBreathingButton />
        </>
      )}
    </LoadState>
  );
});

/**
 * Losing focus marks the session as covered and regaining it clears the mark. Both hooks stand
 * above the early return because React needs the same hooks in the same order on every render,
 * also once rewardError appears.
 */
const Session = observer(function Session() {
  const { rewardError, setIsCovered } = useMindfulnessSessionStore();
  useOnFocus(() => setIsCovered(false));
  useOnBlur(() => setIsCovered(true));

  if (rewardError) return <UnpaidSession />;
  return (
    <Base>
      <CrossPlatformStatusBar />
      <Playing />
      <BackIcon />
    </Base>
  );
});

/** A guided session: a video, with a breathing animation and voice over it. */
export function ScreenMindfulnessSession({ params: { sessionId } }: ScreenProps<'MINDFULNESS_SESSION'>) {
  // The key remounts the provider when the route gets another sessionId, so the new session does
  // not inherit the previous one's state.
  return (
    <MindfulnessSessionStoreProvider key={sessionId} sessionId={sessionId}>
      <Session />
    </MindfulnessSessionStoreProvider>
  );
}

/**
 * Using start instead of left lets the toggle change sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  animation: { position: 'absolute', top: 54, width: '100%', height: '80%' },
  toggle: { position: 'absolute', top: 80, start: 15 },
});
