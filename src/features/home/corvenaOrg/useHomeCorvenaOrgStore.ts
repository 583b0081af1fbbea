/*
 * Gives components the Corvena home's store, taken from the root store.
 */
import { useRootStore } from '@/core/rootStore';

export const useHomeCorvenaOrgStore = () => useRootStore().homeCorvenaOrgStore;
