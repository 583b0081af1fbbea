/*
 * Passes on React Native's app state, reduced to three names.
 */
import { AppState } from 'react-native';
import type { AppStateFacility, AppStateName } from './types';

/**
 * Whatever is neither of the two, null included, counts as 'inactive'.
 */
const toName = (state: unknown): AppStateName => (state === 'active' || state === 'background' ? state : 'inactive');

export const appState: AppStateFacility = {
  get current() {
    return toName(AppState.currentState);
  },
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(toName(state)));
    return () => subscription.remove();
  },
};
