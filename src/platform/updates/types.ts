export interface UpdateInfo {
  id: string;
  createdAt?: string;
  /** The store versions that it is for. */
  runtimeVersion?: string;
  /** It crashed at its start, and the app fell back to the scripts that it was installed with. */
  isFailed?: boolean;
}

/** Gets the downloaded share, from 0 to 1. */
export type OnProgress = (share: number) => void;

/** Over-the-air script updates. A build without an update service never finds one. */
export interface ScriptUpdates {
  checkForUpdate(): Promise<UpdateInfo | null>;
  /**
   * Checks and downloads; the update takes effect at the chosen moment. Rejects when the download fails. `longerAbsence`
   * is for an update that the user knows nothing of: the first return after a minute or more.
   */
  sync(
    installOn: 'nextResume' | 'longerAbsence' | 'nextRestart',
    onProgress?: OnProgress,
  ): Promise<'installed' | 'upToDate'>;
  /**
   * While `isBusy` says so, a return to the app installs nothing: the restart would cut off what the user is at. `isUnasked`
   * is for an update that the user knows nothing of.
   */
  postponeWhile(isBusy: (isUnasked: boolean) => boolean): void;
  isPostponed(): boolean;
  getMetadata(which: 'running' | 'latest' | 'pending'): Promise<UpdateInfo | null>;
}
