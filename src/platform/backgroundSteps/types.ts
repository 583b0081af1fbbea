export interface ServiceNotification {
  title: string;
  text: string;
  color: string;
}

/** Android's foreground service: while its notification shows, the app's timers run on in the background. */
export interface BackgroundStepsApi {
  /** Does nothing while the service runs. Rejects when the phone does not allow it. */
  startService(notification: ServiceNotification): Promise<void>;
  stopService(): Promise<void>;
  /** Does nothing unless the service runs. */
  updateNotification(text: string): Promise<void>;
}
