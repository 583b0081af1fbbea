import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInstance } from 'react-native';
import { hasDocument } from '../simulator/setup';
import type { DirectedTextComponent, DirectedTextProps } from './types';

const STEP = 0.05;

/** One line may be lower than its letters. */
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
    // Its place and its font may change without a drawing.
    const observer = new ResizeObserver(() => requestAnimationFrame(fit));
    observer.observe(element);
    return () => observer.disconnect();
  });

  return <Text {...props} ref={text} />;
}

/** Not for a single line: it would be wrapped, where a phone cuts it. */
const EVEN_LINES: object = { textWrap: 'balance' };

/** The browser obeys `writingDirection` by itself, and has a style in place of `textBreakStrategy`. */
export const DirectedText: DirectedTextComponent = function DirectedText({ adjustsFontSizeToFit, ...props }) {
  const isEven = props.textBreakStrategy === 'balanced' && props.numberOfLines !== 1;
  const style = isEven ? [EVEN_LINES, props.style] : props.style;
  return adjustsFontSizeToFit ? <FittedText {...props} style={style} /> : <Text {...props} style={style} />;
};
