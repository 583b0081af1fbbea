import { createContext, use } from 'react';
import { byEdition } from '@/editions/byEdition';
import { TEXT_WHITE } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';

/** What an entry screen stands on: a gradient from top to bottom, and the colour of the texts on it. */
export interface Ground {
  from: string;
  to: string;
  ink: string;
  /** Fields, errors and buttons need white under them. */
  isColored?: boolean;
}

export const WHITE_GROUND: Ground = { from: theme.surface, to: theme.surface, ink: theme.text };

const LIGHT_GROUND: Ground = { from: theme.tint, to: theme.surface, ink: theme.text };

export const EDITION_GROUND = byEdition<Ground>({
  default: { from: theme.gradient[0], to: theme.gradient[1], ink: theme.onAccent, isColored: true },
  MEROVA: LIGHT_GROUND,
  TUSLAN: WHITE_GROUND,
  CORVENA_ORG: WHITE_GROUND,
});

/** One colour from top to bottom. */
export const groundOfColor = (color: string): Ground => ({
  from: color,
  to: color,
  ink: readableOn(color),
  isColored: true,
});

export const isDark = (color: string) => readableOn(color) === TEXT_WHITE;

/** A popup over an entry screen stands on white. */
export const GroundContext = createContext(WHITE_GROUND);

export const useGround = () => use(GroundContext);
