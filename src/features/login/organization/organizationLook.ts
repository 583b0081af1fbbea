import type { OrganizationSegment } from '@/core/startup/contract';
import { GRADIENT_GREEN_DARK, GRADIENT_GREEN_LIGHT } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import type { Ground } from '@/ui/entry/ground';

/** The ground that an organisation's theme asks for on its entry screens. */
export function groundOf(segment: OrganizationSegment | undefined): Ground {
  const { gradientFrom, gradientTo, titleColor } = segment?.theme?.organizationLogin ?? {};
  const from = gradientFrom || GRADIENT_GREEN_LIGHT;
  return { from, to: gradientTo || GRADIENT_GREEN_DARK, ink: titleColor || readableOn(from), isColored: true };
}
