/*
 * Runs the gaps suite for `PENDRIX`, whose sentence test also visits related editions.
 */
import { runInEdition } from '../inEdition';

runInEdition('PENDRIX', 'gaps');
