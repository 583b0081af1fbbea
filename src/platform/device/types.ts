export interface Device {
  readonly os: 'android' | 'ios';
  /** The API level on Android, a dotted text on iOS. */
  readonly osVersion: number | string;
  readonly brand: string;
  readonly model: string;
  /** The installed app's version name, which only a store update changes. */
  readonly nativeVersion: string;
  readonly buildNumber: string;
  readonly applicationId: string;
  getUniqueId(): string;
  randomUuid(): string;
  /** Epoch milliseconds. */
  getFirstInstallTime(): Promise<number>;
  /** What the store link carried when the app was installed. Android only. */
  getInstallReferrer(): Promise<string | null>;
  /** Rooted or jailbroken. */
  isCompromised(): Promise<boolean>;
  /** Closes the app. iOS does not allow it, and stays open. */
  exitApp(): void;
}
