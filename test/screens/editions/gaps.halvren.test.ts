/*
 * Opens the `HALVREN` screens with answers that have gaps.
 */
import { runInEdition } from '../inEdition';

runInEdition('HALVREN', 'gaps');
