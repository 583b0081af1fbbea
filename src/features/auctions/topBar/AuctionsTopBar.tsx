import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarNew } from '@/ui/topBar/TopBarNew';
import { editionBar, EditionTopBar } from './EditionTopBar';

/** The bar over a list of auctions. */
export function AuctionsTopBar({ isBold }: { isBold?: boolean }) {
  if (editionBar) return <EditionTopBar bar={editionBar} coins={<TopBarCoins look={editionBar.coinsLook} />} />;

  const fontFamily = isBold ? theme.fonts.bold : theme.fonts.regular;
  return <TopBarNew isBack center={<HeadLine style={{ fontFamily }}>{t('Auctions:TopNavBar.Title')}</HeadLine>} />;
}
