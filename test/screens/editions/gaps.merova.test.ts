/*
 * Opens the `MEROVA` screens with answers that have gaps.
 */
import { runInEdition } from '../inEdition';

runInEdition('MEROVA', 'gaps');
