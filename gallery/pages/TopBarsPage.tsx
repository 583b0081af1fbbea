/*
 * Shows each top bar in turn, with its coins, logo and title variants, and ends with two buttons
 * that change the user store. The bars are given no coin total or notification count here; the
 * buttons write straight to the shared store, so the changes outlast this page.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { Logo } from '@/ui/images/Logo';
import { Gradient } from '@/ui/layout/Gradient';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { TopBarNew } from '@/ui/topBar/TopBarNew';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { Page, Section } from '../Page';
import { Row } from '../Row';

/**
 * `observer` renders the page again when an observable it read while rendering changes, such as
 * the segment. `coinsTotal` is read only inside the press handler, so each press adds 100.5 to the
 * total of that moment.
 */
export const TopBarsPage = observer(function TopBarsPage() {
  const user = useRootStore().userInfoStore;
  // Reaches only the first bar and its headline, which must agree; the other bars don't receive
  // it.
  const isMerova = user.segmentId === MEROVA_SEGMENT_ID;
  const title = t('topBar:notifications');
  const [colorFrom, colorTo] = theme.gradient;

  // The logo is white only when the colour for content on the accent is the same value as the
  // surface colour. The comparison is strict, so two spellings of one colour would count as
  // different. The first transparent bar sits on a gradient, the second directly on the page.
  return (
    <Page>
      <CrossPlatformStatusBar />
      <Section title="TopBar" isFullWidth>
        <TopBar
          isBack
          isMerova={isMerova}
          center={<HeadLine isMerova={isMerova}>{title}</HeadLine>}
          right={<TopBarCoins />}
        />
      </Section>
      <Section title="Long title" isFullWidth>
        <TopBar
          isBack
          center={<HeadLine>{t('topBar:title.titleSearchButton')}</HeadLine>}
          right={<TopBarCoins look="row" />}
        />
      </Section>
      <Section title="TransparentTopBar" isFullWidth>
        <Gradient colorFrom={colorFrom} colorTo={colorTo}>
          <TransparentTopBar
            isHamburger
            isNotifications
            tintColor={theme.onAccent}
            center={<Logo isWhite={theme.onAccent === theme.surface} height={26} />}
          />
        </Gradient>
        <TransparentTopBar isBack isHelp isTransparent right={<TopBarCoins look="stacked" />} />
      </Section>
      <Section title="TopBarNew" isFullWidth>
        <TopBarNew isBack isWithCoins center={<HeadLine>{title}</HeadLine>} />
      </Section>
      <Section title="CorvenaOrgCommonTopBar" isFullWidth>
        <CorvenaOrgCommonTopBar isBack isWithCoins BodyText={title} />
      </Section>
      <Section title="Changes">
        <Row>
          <PendrixButton text="Earn" onPress={() => user.setCoinsTotal(user.coinsTotal + 100.5)} />
          <PendrixButton
            text="Notify"
            testID="notify"
            onPress={() => Object.assign(user, { isHasUnSeenActivities: true, unSeenActivitiesCount: 1234 })}
          />
        </Row>
      </Section>
    </Page>
  );
});
