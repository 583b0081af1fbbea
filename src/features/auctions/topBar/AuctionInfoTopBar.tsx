import { View } from 'react-native';
import { t } from '@/core/i18n/t';
import { Caption } from '@/ui/text/typography';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { TopBarNew } from '@/ui/topBar/TopBarNew';
import { useTopBarTint } from '@/ui/topBar/TopBarRow';
import { editionBar, EditionTopBar } from './EditionTopBar';
import { UsableCoins } from './UsableCoins';

/** The bar over one auction. */
export function AuctionInfoTopBar({ isFromNew }: { isFromNew: boolean }) {
  if (!isFromNew) return <TopBar isBack center={<Header />} right={<UsableCoins isBold />} />;
  if (!editionBar) return <TopBarNew isBack center={<Header />} right={<UsableCoins look="row" />} />;
  const { title, pageTitle = title } = editionBar;
  return (
    <EditionTopBar bar={{ ...editionBar, title: pageTitle }} coins={<UsableCoins look={editionBar.coinsLook} />} />
  );
}

function Header() {
  return (
    <View>
      <HeadLine lineHeight={26}>{t('AuctionInfo:TopBar.title')}</HeadLine>
      <Caption isCentered numberOfLines={1} color={useTopBarTint()}>
        {t('AuctionInfo:TopBar.subTitle')}
      </Caption>
    </View>
  );
}
