import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInstance } from 'react-native';
import { hasDocument } from '../simulator/setup';
import type { DirectedTextComponent, DirectedTextProps } from './types';

const STEP = 0.05;

/** A single line is judged by its width alone, as its letters may be higher than the line. */
const isCut = (text: HTMLElement, lines: number) =>
  lines > 1 ? text.scrollHeight > text.clientHeight + 1 : text.scrollWidth > text.clientWidth;

/** Phones make a text smaller until it fits its lines, and a browser does not. */
function FittedText({ minimumFontScale = 0.5, ref, ...props }: DirectedTextProps) {
  const text = useRef<TextInstance>(null);
  useImperativeHandle<TextInstance | null, TextInstance | null>(ref, () => text.current);
  const { numberOfLines = 1, style } = props;
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const element: unknown = text.current;
    if (!hasDocument || !(element instanceof HTMLElement)) return;
    const fit = () => {
      let scale = 1;
      do element.style.fontSize = `${fontSize * scale}px`;
      while (isCut(element, numberOfLines) && (scale -= STEP) >= minimumFontScale);
    };
    fit();
    // The text's room and its font may change without React drawing it again.
    const observer = new ResizeObserver(() => requestAnimationFrame(fit));
    observer.observe(element);
    return () => observer.disconnect();
  });

  return <Text {...props} ref={text} />;
}

/** For texts of several lines: a single line would be wrapped, where a phone cuts it. */
const EVEN_LINES: object = { textWrap: 'balance' };

/** The browser obeys `writingDirection` by itself, and has a style in place of `textBreakStrategy`. */
export const DirectedText: DirectedTextComponent = function DirectedText({ adjustsFontSizeToFit, ...props }) {
  const isEven = props.textBreakStrategy === 'balanced' && props.numberOfLines !== 1;
  const style = isEven ? [EVEN_LINES, props.style] : props.style;
  return adjustsFontSizeToFit ? <FittedText {...props} style={style} /> : <Text {...props} style={style} />;
};
