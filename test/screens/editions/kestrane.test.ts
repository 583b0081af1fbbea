/*
 * Runs the sweep and sending suites in the `KESTRANE` edition.
 */
import { runInEdition } from '../inEdition';

runInEdition('KESTRANE', 'sweep', 'sending');
