import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { TUSLAN_BLUE_1, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { TuslanButton } from '@/ui/buttons/TuslanButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { Base } from '@/ui/layout/Base';
import { TextMedCentered, TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarNew } from '@/ui/topBar/TopBarNew';
import { communitiesList } from './communitiesList';
import { SelectTuslanCommunitiesStoreProvider, useSelectTuslanCommunitiesStore } from './StoreSelectTuslanCommunities';

/** The choice of one of Tuslan's six communities. */
export function ScreenSelectTuslanCommunities({ params }: ScreenProps<'SELECT_TUSLAN_COMMUNITIES'>) {
  return (
    <SelectTuslanCommunitiesStoreProvider params={params}>
      <Selection />
    </SelectTuslanCommunitiesStoreProvider>
  );
}

const Selection = observer(function Selection() {
  const { isSignedIn, isChanged, selectedCommunityId, sendCommunitySelection } = useSelectTuslanCommunitiesStore();
  const header = t(
    isSignedIn ? 'selectTuslanCommunities:topbar.header.change' : 'selectTuslanCommunities:topbar.header.register',
  );
  return (
    <Base>
      <CrossPlatformStatusBar />
      <TopBarNew isBack center={<HeadLine>{header}</HeadLine>} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <TitleBig role="heading" isCentered fontSize={20} color={TUSLAN_DARK_BLUE} style={styles.title}>
          {t('selectTuslanCommunities:title')}
        </TitleBig>
        <TextMedCentered color={TUSLAN_DARK_BLUE}>{t('selectTuslanCommunities:description')}</TextMedCentered>
        <View role="radiogroup" style={styles.communities}>
          {communitiesList.map((community) => (
            <CommunityItem key={community.id} {...community} />
          ))}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <TuslanButton
          testID="submitCommunityBtn"
          text={t(
            isSignedIn ? 'selectTuslanCommunities:startButton.save' : 'selectTuslanCommunities:startButton.continue',
          )}
          disabled={selectedCommunityId === undefined || !isChanged}
          isLoading={sendCommunitySelection.isRunning}
          onPress={sendCommunitySelection.run}
          style={!isChanged && styles.inactive}
        />
      </View>
    </Base>
  );
});

const CommunityItem = observer(function CommunityItem({ id, communityName, source }: (typeof communitiesList)[number]) {
  const store = useSelectTuslanCommunitiesStore();
  const isSelected = isSameId(store.selectedCommunityId, id);
  return (
    <ButtonFlat
      testID={`community-${communityName}`}
      role="radio"
      aria-checked={isSelected}
      onPress={() => store.select(id)}
      style={[styles.card, isSelected && styles.selected]}
    >
      <CommonImage source={source} widthPercentage={15} ratio={1} />
      <TextMedCentered fontSize={15} color={TUSLAN_DARK_BLUE}>
        {t(`selectTuslanCommunities:${communityName}`)}
      </TextMedCentered>
    </ButtonFlat>
  );
});

const styles = StyleSheet.create({
  content: { gap: 6, paddingHorizontal: 20, paddingVertical: 8 },
  foot: { paddingVertical: 12 },
  title: { fontFamily: FONT_SEMI },
  communities: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    // Stretched, the cards would not stay square on a phone.
    alignItems: 'flex-start',
    gap: 16,
    marginVertical: 18,
  },
  card: {
    width: '43%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 6,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: theme.radius.card,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  selected: { borderColor: TUSLAN_BLUE_1 },
  inactive: { opacity: 0.6 },
});
