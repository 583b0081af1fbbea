export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export interface Storage extends KeyValueStore {
  /** Removes every record of the plain store. The secure store's keys are removed one by one. */
  clear(): Promise<void>;
}
