import { sendLog } from '@/core/logging/log';
import { createSoundLoop } from '@/platform/soundLoop';
import breathingFemale from '@/resources/sounds/breathing_female.mp3';

/** The one breathing sound of the process, loaded with the first session. */
export const SoundManager = createSoundLoop(breathingFemale, {
  onLoadError: (error) => sendLog('Mindfulness SoundManager soundLoadedCallback error', null, { error }),
  onPlayError: () => sendLog('Mindfulness SoundManager soundPlayedCallback error'),
});
