import { useRootStore } from '@/core/rootStore';

export const useStatisticsStore = () => useRootStore().uiStore.uiStoreStatistics;
