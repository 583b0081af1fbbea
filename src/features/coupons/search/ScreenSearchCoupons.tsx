import magnifier from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { bySegment } from '@/editions/segments';
import type { ScreenProps } from '@/navigation/params';
import { Illustration } from '@/ui/images/Illustration';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Popups } from '@/ui/overlay/Popups';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { EmptyState, PictureDisc } from '@/ui/states/EmptyState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ModalPreloadFitCredit } from '../fitCreditPreload/ModalPreloadFitCredit';
import { CouponTypesColumn } from '../lists/CouponTypesColumn';
import { CouponTypesList } from '../lists/CouponTypesList';
import { useFreshCoupons } from '../lists/useFreshCoupons';
import { ModalSortCoupons } from '../sort/ModalSortCoupons';
import { DidntFindCoupon } from './DidntFindCoupon';
import { getHasNewSearch } from './openSearch';
import { SearchPrompt, SearchSuggestions } from './SearchSuggestions';
import { SearchTopBar } from './SearchTopBar';

const { SEARCH } = performanceDataForBusinessOrigins;

interface Props {
  isForSelfService?: boolean;
}

/** Finds coupons by a typed text. */
export function ScreenSearchCoupons({ params }: ScreenProps<'SEARCH_COUPONS'>) {
  const { sort, fitCreditPreload } = useRootStore().screens.storeSearchAll;
  return (
    <ScreenRoot testID="couponSearch">
      <CrossPlatformStatusBar />
      <SearchTopBar hasSelfServiceTitle={params.isSearchTopBar && params.isSelfServiceSegment} />
      <AboveKeyboard>
        <Results isForSelfService={params.isSelfServiceSegment} />
      </AboveKeyboard>
      <Popups>
        <ModalSortCoupons store={sort} />
        <ModalPreloadFitCredit store={fitCreditPreload} />
      </Popups>
    </ScreenRoot>
  );
}

const Results = observer(function Results({ isForSelfService }: Props) {
  const store = useRootStore().screens.storeSearchAll;
  useFreshCoupons(store.list);
  const isPendrix = getAppType() === appTypes.PENDRIX;
  if (!store.textSearch) return isPendrix ? <SearchSuggestions /> : <SearchPrompt />;

  const hasResults = store.status === 'ready' && store.searchResults.length > 0;
  const listProps = {
    couponTypes: store.searchResults,
    load: store,
    keyboardDismissMode: 'on-drag' as const,
    ListEmptyComponent: <EmptySearch isForSelfService={isForSelfService} />,
    ListFooterComponent: isPendrix && hasResults ? <DidntFindCoupon /> : null,
  };
  return getHasNewSearch() ? (
    <CouponTypesList {...listProps} cardSizes="small" cardProps={{ performanceOrigin: SEARCH, isForSelfService }} />
  ) : (
    <CouponTypesColumn
      {...listProps}
      originForPerformanceData={SEARCH}
      onCardPress={(item) => store.fitCreditPreload.openCoupon(item, SEARCH)}
    />
  );
});

const emptyTexts = {
  general: ['searchAll:emptySearch.title', 'searchAll:emptySearch.text1', 'searchAll:emptySearch.text2'],
  selfService: [
    'SelfService:searchAll:emptySearch.title',
    'SelfService:searchAll:emptySearch.text1',
    'SelfService:searchAll:emptySearch.text2',
  ],
} as const;

const EmptySearch = observer(function EmptySearch({ isForSelfService }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const [title, text1, text2] = emptyTexts[isForSelfService && getIsCorvenaOrg() ? 'selfService' : 'general'];
  const picture = bySegment(segmentId, {
    default: getIsCorvenaOrg() ? <Illustration pictures={[shoppingBags, magnifier]} size={150} /> : magnifier,
    KESTRANE: (
      <ServedPicture
        name="kestraneEmptySearch"
        isStandInSized
        standIn={<PictureDisc source={magnifier} />}
        style={styles.servedPicture}
      />
    ),
  });
  return (
    <EmptyState testID="emptySearch" picture={picture} title={t(title)} description={`${t(text1)}\n${t(text2)}`} />
  );
});

const styles = StyleSheet.create({ servedPicture: { marginBottom: 12 } });
