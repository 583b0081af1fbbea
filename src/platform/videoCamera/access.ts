/*
 * One simulated camera permission answers for filming as a whole.
 */
import { requestPermission } from '../simulator/permissions';
import type { RequestFilmingAccess } from './types';

export const requestFilmingAccess: RequestFilmingAccess = () => requestPermission('camera');
