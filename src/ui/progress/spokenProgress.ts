import type { ViewProps } from 'react-native';

/** What a screen reader needs of a bar or ring that is filled to `share` (0 to 1). */
export function spokenProgress(label: string, share: number): ViewProps {
  return {
    accessible: true,
    role: 'progressbar',
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(share * 100),
  };
}
