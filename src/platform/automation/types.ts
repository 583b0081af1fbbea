/** What the screen tour may do with the app's navigation. */
export interface ExposedNavigation {
  navigate(route: string, params?: object): void;
  getCurrentRoute(): string | undefined;
}
