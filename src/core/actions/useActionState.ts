import { useSelector } from 'react-redux';
import type { ActionState } from './rootReducer';

/** Reads from the action store, and redraws when the value changes. */
export const useActionState = useSelector.withTypes<ActionState>();
