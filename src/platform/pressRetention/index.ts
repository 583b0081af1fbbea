import type { UsePressRetention } from './types';

export const usePressRetention: UsePressRetention = () => undefined;
