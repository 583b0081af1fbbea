import { useEffect, useEffectEvent, useState } from 'react';
import { tidyText } from '@/core/validation/tidyText';
import { SearchField, type SearchFieldProps } from './SearchField';

export interface DebouncedSearchProps extends Omit<SearchFieldProps, 'value' | 'onChangeText' | 'onClear'> {
  /** The text that it starts with. */
  initialText?: string;
  /** Gets the text once the typing has paused. */
  onTextSearchChanged?: (text: string) => unknown;
  /** Called by the clear button; without it, `onTextSearchChanged` gets the empty text. */
  onClearPressed?: () => unknown;
  /** How long the typing must pause. */
  pauseMs?: number;
}

const TYPING_PAUSE_MS = 60;

/** A search pill that keeps its own text. */
export function DebouncedSearch({
  initialText = '',
  onTextSearchChanged,
  onClearPressed,
  pauseMs = TYPING_PAUSE_MS,
  testID = 'topBarSearchInput',
  ...fieldProps
}: DebouncedSearchProps) {
  const [{ text, isTyped }, setSearch] = useState({ text: initialText, isTyped: false });
  const deliver = useEffectEvent(() => onTextSearchChanged?.(tidyText(text)));

  useEffect(() => {
    if (!isTyped) return undefined;
    const timer = setTimeout(deliver, pauseMs);
    return () => clearTimeout(timer);
  }, [text, isTyped, pauseMs]);

  function clear() {
    setSearch({ text: '', isTyped: !onClearPressed });
    onClearPressed?.();
  }

  return (
    <SearchField
      {...fieldProps}
      testID={testID}
      value={text}
      onChangeText={(typed) => setSearch({ text: typed, isTyped: true })}
      onClear={clear}
    />
  );
}
