/*
 * Runs the sweep, sending and starting suites in the `CORVENA_ORG` edition.
 */
import { runInEdition } from '../inEdition';

runInEdition('CORVENA_ORG', 'sweep', 'sending', 'starting');
