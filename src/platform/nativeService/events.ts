import { createEmitter } from '../emitter';
import type { NativeEvents } from './types';

export const nativeEvents = createEmitter<NativeEvents>();
