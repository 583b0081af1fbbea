/*
 * Runs the sweep, sending and starting suites in the `HALVREN` edition.
 */
import { runInEdition } from '../inEdition';

runInEdition('HALVREN', 'sweep', 'sending', 'starting');
