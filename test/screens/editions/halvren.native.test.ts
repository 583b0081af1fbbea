/*
 * Checks that the `HALVREN` screens open with their data.
 */
import { runInEdition } from '../inEdition';

runInEdition('HALVREN', 'mount');
