import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import type { TextFieldProps } from './PendrixTextInput';

/** The keyboard's own key leads through a form: each field but the last takes the props of its place. */
export function useFieldsInTurn() {
  const fields = useRef<(TextInputInstance | null)[]>([]);
  return (place: number) =>
    ({
      ref: (field) => {
        fields.current[place] = field;
      },
      enterKeyHint: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () =>
        fields.current
          .slice(place + 1)
          .find(Boolean)
          ?.focus(),
    }) satisfies TextFieldProps;
}
