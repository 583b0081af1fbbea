import type { ComponentProps } from 'react';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { Icon } from '../Icon';
import { ServedPicture } from '../served/ServedPicture';

/** The chevron that leads back, or forward. An operator of CORVENA_ORG may supply it. */
export function BackArrow({
  isForward,
  ...look
}: { isForward?: boolean } & Pick<ComponentProps<typeof Icon>, 'size' | 'color' | 'style'>) {
  const chevron = <Icon isMirrored name={isForward ? 'chevron-forward' : 'chevron-back'} {...look} />;
  if (!getIsCorvenaOrg()) return chevron;
  const turned = isForward && { transform: [{ rotate: '180deg' }] };
  return <ServedPicture isStandInSized name="backArrow" standIn={chevron} style={turned} />;
}
