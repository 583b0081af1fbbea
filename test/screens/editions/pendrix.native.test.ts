/*
 * Checks that the `PENDRIX` screens open with their data.
 */
import { runInEdition } from '../inEdition';

runInEdition('PENDRIX', 'mount');
