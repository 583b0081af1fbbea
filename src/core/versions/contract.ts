export interface VersionQuery {
  currentVersionName: string;
  jsversion: number;
  os: string;
  model: string;
  osVersion: number | string;
  stepSensor?: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * Asked with each load of the home. `isExists`: the store has a version that the user must install. A notice that
     * cannot be closed then leads there.
     */
    checkIfHigherVersionExists: { params: VersionQuery; answer: { isExists: boolean } };
  }
}
