/*
 * Picks the top bar for the events screens by app type: Corvena gets its own bar with a calendar
 * picture, the others the common bar with the given title as its headline.
 */
import calendar from 'fluentui-emoji/icons/flat/tear-off-calendar.svg';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

/** The bar of the events list and of an event's page. Corvena's always has the list's title, and the user's coins. */
export function EventsTopBar({ title, right }: { title: string; right?: ReactNode }) {
  // Both props are dropped on this path, so whatever a caller passes as right must not be the sole
  // way to reach something.
  if (getIsCorvenaOrg()) {
    const image = <CommonImage source={calendar} width={28} height={28} />;
    return <CorvenaOrgCommonTopBar isBack isWithCoins BodyText={t('publicEvents:publicEvents.header')} image={image} />;
  }
  // Goes to the bar and to its headline alike, so that the two agree on the style.
  const isMerova = getAppType() === appTypes.MEROVA;
  return (
    <TopBar
      isBack
      isWiderCenter
      isTransparent={byEdition({ default: false, PENDRIX: true })}
      isMerova={isMerova}
      center={<HeadLine isMerova={isMerova}>{title}</HeadLine>}
      right={right}
      topBarStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { height: 70, backgroundColor: theme.surface } });
