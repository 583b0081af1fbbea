/*
 * Opens the `SORVIK_LIFE` screens with answers that have gaps.
 */
import { runInEdition } from '../inEdition';

runInEdition('SORVIK_LIFE', 'gaps');
