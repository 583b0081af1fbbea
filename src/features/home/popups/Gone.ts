import { useEffect } from 'react';
import type { PopupProps } from './HomePopups';

/** Stands in for a popup whose subject a reload took away. It clears the flag, which would hold back every later popup. */
export function Gone({ onClose }: PopupProps) {
  useEffect(() => {
    onClose();
  }, [onClose]);
  return null;
}
