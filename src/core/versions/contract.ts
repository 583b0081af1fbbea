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
    /** `isExists`: the store has a version that the user must install. */
    checkIfHigherVersionExists: { params: VersionQuery; answer: { isExists: boolean } };
  }
}
