/*
 * Checks that the `KESTRANE` screens open with their data.
 */
import { runInEdition } from '../inEdition';

runInEdition('KESTRANE', 'mount');
