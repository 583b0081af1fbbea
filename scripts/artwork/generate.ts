/*
 * Regenerates the artwork when run: sounds, then animations, then the asynchronous icon rendering.
 */
import { writeAnimations } from './animations';
import { writeAppIcons } from './appIcons';
import { writeSounds } from './sounds';

writeSounds();
writeAnimations();
void writeAppIcons();
