/*
 * Runs the sweep, sending and starting suites in the `MEROVA` edition.
 */
import { runInEdition } from '../inEdition';

runInEdition('MEROVA', 'sweep', 'sending', 'starting');
