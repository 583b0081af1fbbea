/*
 * Checks that the `TUSLAN` screens open with their data.
 */
import { runInEdition } from '../inEdition';

runInEdition('TUSLAN', 'mount');
