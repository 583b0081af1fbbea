import { Page } from '../Page';

export function TopBarsPage() {
  return <Page />;
}
