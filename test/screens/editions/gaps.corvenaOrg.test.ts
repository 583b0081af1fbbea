/*
 * Opens the `CORVENA_ORG` screens with answers that have gaps.
 */
import { runInEdition } from '../inEdition';

runInEdition('CORVENA_ORG', 'gaps');
