/*
 * Runs the sweep, sending and starting suites in the `PENDRIX` edition.
 */
import { runInEdition } from '../inEdition';

runInEdition('PENDRIX', 'sweep', 'sending', 'starting');
