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
}

export const LIGHT_GROUND: Ground = { from: theme.tint, to: theme.surface, ink: theme.text };

export const EDITION_GROUND = byEdition<Ground>({
  default: { from: theme.gradient[0], to: theme.gradient[1], ink: theme.onAccent },
  MEROVA: LIGHT_GROUND,
  TUSLAN: LIGHT_GROUND,
  CORVENA_ORG: LIGHT_GROUND,
});

export const isDark = (color: string) => readableOn(color) === TEXT_WHITE;

export const GroundContext = createContext(EDITION_GROUND);

export const useGround = () => use(GroundContext);
