/*
 * Checks that the `MEROVA` screens open with their data.
 */
import { runInEdition } from '../inEdition';

runInEdition('MEROVA', 'mount');
