import { useEffect } from 'react';
import { useRootStore } from '@/core/rootStore';
import { persistQuietly } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { TabButton } from './tabButtons';

function clear(user: UserInfoStore, mark: NonNullable<TabButton['purchaseMark']>): void {
  user[mark] = false;
  void persistQuietly(user);
}

/** Whether a purchase has marked the button's tab. Showing the tab, by any road, takes the mark off. */
export function usePurchaseMark({ purchaseMark }: TabButton, isActive: boolean): boolean {
  const user = useRootStore().userInfoStore;
  const isMarked = purchaseMark !== undefined && user[purchaseMark];

  useEffect(() => {
    if (isMarked && isActive) clear(user, purchaseMark);
  }, [isMarked, isActive, purchaseMark, user]);

  return isMarked && !isActive;
}
