import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import type { TextFieldProps } from './PendrixTextInput';

/** The keyboard's own key leads through a form: each field takes the props of its place. */
export function useFieldsInTurn() {
  const fields = useRef<(TextInputInstance | null)[]>([]);
  return (place: number, isLast = false): TextFieldProps => ({
    ref: (field) => {
      fields.current[place] = field;
    },
    ...(!isLast && {
      enterKeyHint: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () =>
        fields.current
          .slice(place + 1)
          .find(Boolean)
          ?.focus(),
    }),
  });
}
