export interface MonthRecord {
  numDaysMetStepsGoal?: number;
  monthName?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** The months run back from the current one. */
    'screens/historyHalvren/getSixMonthsStepsHistory': { params: void; answer: { extra?: MonthRecord[] } };
  }
}
