import type { Ref } from 'react';
import { StyleSheet, type ColorValue, type TextInstance, type TextProps, type TextStyle } from 'react-native';
import { scaleText } from '@/editions/scale';
import { DirectedText } from '@/platform/text';
import { textOf } from '@/platform/text/letters';
import { getDirectionStyle, getWrittenDirectionStyle } from './direction';

/** What every text of the kit takes. A prop wins over the text's look, and `style` wins over both. */
export interface KitTextProps
  extends TextProps, Pick<TextStyle, 'textAlign' | 'lineHeight' | 'alignSelf' | 'marginTop'> {
  /** A design size: it is scaled with the window. */
  fontSize?: number;
  /** Keeps the look's own size, unscaled, whatever `fontSize` says. */
  isWithoutScale?: boolean;
  color?: ColorValue;
  isColorRed?: boolean;
  isCentered?: boolean;
  /** For a long text in a row. A browser wraps or cuts it by itself; a phone lets it run out of the row. */
  canShrink?: boolean;
  /**
   * What people wrote themselves, in whatever language: it runs in the direction of its first letter. A name keeps its
   * place in the row, and prose stands on the side where it begins.
   */
  writtenAs?: 'name' | 'prose';
  ref?: Ref<TextInstance>;
}

export interface TextLook extends TextStyle {
  fontSize: number;
  /** The size is in plain layout units and does not follow the window. */
  isUnscaled?: boolean;
}

/** A centred text breaks into lines of like length, so that none is left with a single word. */
const EVEN_LINES = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;

/** Makes a text component of one look. It runs in the app's direction and ignores the phone's font scaling. */
export function createText({ isUnscaled, ...look }: TextLook) {
  const styles = StyleSheet.create({
    look: {
      textAlign: 'start',
      // Android would pad a line to its font's tallest glyph: by nearly a third in Rubik.
      includeFontPadding: false,
      ...look,
      fontSize: isUnscaled ? look.fontSize : scaleText(look.fontSize),
    },
  });

  return function KitText({
    fontSize,
    isWithoutScale,
    color,
    isColorRed,
    textAlign,
    isCentered,
    canShrink,
    lineHeight,
    alignSelf,
    marginTop,
    writtenAs,
    style,
    ...textProps
  }: KitTextProps) {
    const alignment = isCentered ? 'center' : textAlign;
    const fromProps = declaredOnly({
      fontSize: isWithoutScale ? look.fontSize : fontSize && scaleText(fontSize),
      color: isColorRed ? 'red' : color,
      textAlign: alignment,
      lineHeight,
      alignSelf,
      marginTop,
      flexShrink: canShrink ? 1 : undefined,
    });
    const shownAlignment = StyleSheet.flatten(style)?.textAlign ?? alignment ?? look.textAlign;
    return (
      <DirectedText
        allowFontScaling={false}
        {...(shownAlignment === 'center' && EVEN_LINES)}
        {...textProps}
        style={[styles.look, getDirectionStyle(), writtenAs && getWrittenStyle(writtenAs, textProps), fromProps, style]}
      />
    );
  };
}

function getWrittenStyle(writtenAs: 'name' | 'prose', { children }: TextProps): TextStyle {
  const direction = getWrittenDirectionStyle(textOf(children));
  const isTurned = direction !== getDirectionStyle();
  return { ...direction, ...(isTurned && writtenAs === 'prose' && { textAlign: 'end' }) };
}

// An undefined value would erase the look's own.
const declaredOnly = (style: TextStyle): TextStyle =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value));
