import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';

/** The main colour of the user's organisation, or the edition's accent while there is none. Call it in an observer. */
export const useMainColor = () => useRootStore().userInfoStore.mainColor || theme.accent;
