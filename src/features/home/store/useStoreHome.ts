import { useRootStore } from '@/core/rootStore';

export const useStoreHome = () => useRootStore().screens.storeHome;
