/*
 * Runs the sweep, sending and starting suites in the `TUSLAN` edition.
 */
import { runInEdition } from '../inEdition';

runInEdition('TUSLAN', 'sweep', 'sending', 'starting');
