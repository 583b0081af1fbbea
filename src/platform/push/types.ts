export interface OpenedNotification {
  notification: { notificationId?: string; additionalData?: Record<string, unknown> };
}

export interface PushDeviceState {
  /** The service's id of this installation, once it has given one. */
  userId?: string;
  hasNotificationPermission: boolean;
  /** Whether the phone's question was asked. Android cannot tell, and says no. */
  hasPrompted: boolean;
}

/** Without an application id the service is unavailable: it has no device state and its calls do nothing. */
export interface Push {
  /** A later call replaces the handler. */
  initialize(appId: string | undefined, onOpened: (opened: OpenedNotification) => void): void;
  /** Notifications come from then on, or as soon as the phone allows them. */
  setEnabled(isOn: boolean): void;
  /** Resolves to whether the service took the id. */
  setExternalUserId(userId: string): Promise<boolean>;
  /** They go to the user of the last id, on all of that user's phones. */
  setTags(tags: Record<string, string>): void;
  clearExternalUserId(): void;
  getDeviceState(): Promise<PushDeviceState | null>;
  /** Resolves to false when the phone asks no more: only its settings can allow notifications then. */
  requestPermission(): Promise<boolean>;
}
