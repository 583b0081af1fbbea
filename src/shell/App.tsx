import { AppProviders } from './AppProviders';

/** The root component. */
export function App() {
  return <AppProviders />;
}
