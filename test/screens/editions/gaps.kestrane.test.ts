/*
 * Opens the `KESTRANE` screens with answers that have gaps.
 */
import { runInEdition } from '../inEdition';

runInEdition('KESTRANE', 'gaps');
