export interface UpdateInfo {
  id: string;
  createdAt?: string;
}

/** Over-the-air script updates. A build without an update service never finds one. */
export interface ScriptUpdates {
  checkForUpdate(): Promise<UpdateInfo | null>;
  /** Checks and downloads; the update takes effect at the chosen moment. Rejects when the download fails. */
  sync(installOn: 'nextResume' | 'nextRestart'): Promise<'installed' | 'upToDate'>;
  getMetadata(which: 'running' | 'latest' | 'pending'): Promise<UpdateInfo | null>;
}
