import { isRightToLeft } from '@/core/i18n/locale';
import { theme } from '@/editions/theme';
import { Icon } from './Icon';

interface Props {
  /** "forward" points to the end of the line, "back" to its start. */
  direction: 'back' | 'forward';
  color?: string;
  size?: number;
}

/** An arrowhead that follows the reading direction. */
export function Chevron({ direction, color = theme.textMuted, size = 18 }: Props) {
  const pointsRight = (direction === 'forward') !== isRightToLeft();
  return <Icon name={pointsRight ? 'chevron-forward' : 'chevron-back'} color={color} size={size} />;
}
