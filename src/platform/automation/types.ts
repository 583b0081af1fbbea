/** What the screen tour may do with the app's navigation. */
export interface ExposedNavigation {
  /** Absent while the app is starting. */
  navigate?(route: string, params?: object): void;
  getCurrentRoute(): string | undefined;
}
