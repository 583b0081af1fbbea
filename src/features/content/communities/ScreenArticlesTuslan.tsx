import heartHands from 'fluentui-emoji/icons/flat/heart-hands-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { StoreTopBar } from '@/features/coupons/store/StoreTopBar';
import { navigate } from '@/navigation/actions';
import { useOnChange, useOnReturn } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { Chip } from '@/ui/choices/Chip';
import { CommonImage } from '@/ui/images/CommonImage';
import { Base } from '@/ui/layout/Base';
import { ruledRow } from '@/ui/lists/ruledRow';
import { TextMedTuslan } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import type { Community } from '../contract';
import { ArticlesList } from '../list/ArticlesList';
import { ArticlesTuslanStoreProvider, useArticlesTuslanStore } from './ArticlesTuslanStore';

/** The articles of the user's community. */
export function ScreenArticlesTuslan({ params }: ScreenProps<'ARTICLES_TUSLAN'>) {
  return (
    <ArticlesTuslanStoreProvider key={params.communityId}>
      <CommunityArticles />
    </ArticlesTuslanStoreProvider>
  );
}

const CommunityArticles = observer(function CommunityArticles() {
  const store = useArticlesTuslanStore();
  const { list, community } = store;
  useOnReturn(() => store.catchUp());
  useOnChange(() => store.catchUp());
  return (
    <Base>
      <CrossPlatformStatusBar />
      <StoreTopBar title={t('Community:TopBar.Text')} picture={heartHands} />
      <Chip
        testID="changeCommunityBtn"
        iconName="pencil"
        text={t('ArticlesTuslan:changeCommunityButton')}
        onPress={() => navigate(routes.SELECT_TUSLAN_COMMUNITIES, { communityId: community?.communityId })}
        style={styles.changeButton}
      />
      <ArticlesList store={list} heading={community && <CommunityNameRow {...community} />} />
    </Base>
  );
});

function CommunityNameRow({
  communityName,
  communityImgUrl,
  communityImgRatio,
  communityImgWidthPercentage,
}: Community) {
  return (
    <View style={styles.nameRow}>
      <CommonImage
        source={{ uri: communityImgUrl }}
        ratio={communityImgRatio}
        widthPercentage={communityImgWidthPercentage}
      />
      <TextMedTuslan role="heading" fontSize={24} style={styles.name}>
        {communityName}
      </TextMedTuslan>
    </View>
  );
}

const styles = StyleSheet.create({
  changeButton: { alignSelf: 'flex-start', marginStart: 16, marginTop: -12, marginBottom: 4 },
  nameRow: { ...ruledRow, paddingBottom: 12 },
  name: { flex: 1 },
});
