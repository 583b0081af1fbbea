import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Caption, Heading } from '@/ui/text/typography';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { TopBarRow } from '@/ui/topBar/TopBarRow';
import { editionPictures } from '../look/pictures';

export interface EditionBar {
  title: TextKey;
  /** Over one auction, where that has a title of its own. */
  pageTitle?: TextKey;
  subTitle: TextKey;
  picture?: number;
  coinsLook: 'column' | 'tuslan';
}

/** The bar of the editions that have their own, over the lists and the newer page alike. */
export const editionBar = byEdition<EditionBar | null>({
  default: null,
  CORVENA_ORG: {
    title: 'Auctions:TopNavBar.title.corvena',
    subTitle: 'Auctions:TopNavBar.subTitle.corvena',
    picture: editionPictures.hammer,
    coinsLook: 'column',
  },
  TUSLAN: {
    title: 'Auctions:TopNavBar.Title',
    pageTitle: 'AuctionInfo:TopBar.title',
    subTitle: 'AuctionInfo:TopBar.subTitle',
    coinsLook: 'tuslan',
  },
});

export function EditionTopBar({ bar: { title, subTitle, picture }, coins }: { bar: EditionBar; coins: ReactNode }) {
  return (
    <TopBarRow
      layout="fill"
      tintColor={theme.text}
      start={<BackIcon testID="topBackButton" />}
      center={
        <View style={styles.heading}>
          {picture !== undefined && <CommonImage source={picture} width={32} height={32} />}
          <View style={styles.titles}>
            <Heading role="heading" numberOfLines={1} lineHeight={28}>
              {t(title)}
            </Heading>
            <Caption numberOfLines={1} color={theme.text}>
              {t(subTitle)}
            </Caption>
          </View>
        </View>
      }
      end={coins}
    />
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  titles: { flex: 1 },
});
