import { theme } from '@/editions/theme';
import { Icon } from '../Icon';
import { ServedPicture } from '../served/ServedPicture';

/** Says that a home card opens. */
export function ExpandMark() {
  return (
    <ServedPicture
      name="expandIcon"
      width={20}
      standIn={<Icon name="expand-outline" size={20} color={theme.textMuted} />}
    />
  );
}
