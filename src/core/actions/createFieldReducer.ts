import type { PayloadAction, Reducer, UnknownAction } from '@reduxjs/toolkit';

interface Setter<Value> {
  match(action: UnknownAction): action is PayloadAction<Value>;
}

/**
 * A reducer in which each action of `setters` writes its payload to the field it stands under.
 * `otherActions` answers the new state for any further action of the slice.
 */
export function createFieldReducer<State extends object>(
  initialState: State,
  setters: NoInfer<{ [Field in keyof State]?: Setter<State[Field]> }>,
  otherActions?: (state: State, action: UnknownAction) => NoInfer<State> | undefined,
): Reducer<State> {
  return (state = initialState, action) => {
    for (const field in setters) {
      const setter = setters[field];
      if (setter?.match(action)) return { ...state, [field]: action.payload };
    }
    return otherActions?.(state, action) ?? state;
  };
}
