import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

const HEBREW_OR_ARABIC = /[\u0590-\u08FF]/;

/** All that a text component's children say. */
export const textOf = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) => (isValidElement<PropsWithChildren>(child) ? textOf(child.props.children) : child))
    .filter((piece) => typeof piece !== 'object')
    .join('');

/** The direction of a text's first letter; nothing for one without letters. */
export function directionOf(text: string): 'ltr' | 'rtl' | undefined {
  const [letter] = text.match(/\p{L}/u) ?? [];
  if (!letter) return undefined;
  return HEBREW_OR_ARABIC.test(letter) ? 'rtl' : 'ltr';
}
