/*
 * Opens the `TUSLAN` screens with answers that have gaps.
 */
import { runInEdition } from '../inEdition';

runInEdition('TUSLAN', 'gaps');
