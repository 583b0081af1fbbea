/*
 * Picks the top bar for the coupon screens by organisation and app type. Both bars get a back
 * arrow and the remaining props unchanged.
 */
import { StyleSheet } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { theme } from '@/editions/theme';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarNew } from '@/ui/topBar/TopBarNew';

interface Props {
  title?: string;
  isWithCoins?: boolean;
  testID?: string;
}

/** The light bar of the coupon screens: a back arrow, a title and, when asked, the user's coins. */
export function CouponsTopBar({ title, ...barProps }: Props) {
  // This bar takes the title as plain text, so the headline below is not built for it.
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar isBack BodyText={title} {...barProps} />;

  const isMerova = getAppType() === appTypes.MEROVA;
  // An empty or missing title leaves the centre empty instead of rendering a blank headline.
  const headLine = title ? (
    <HeadLine isMerova={isMerova} style={styles.title}>
      {title}
    </HeadLine>
  ) : null;
  return <TopBarNew isBack center={headLine} {...barProps} />;
}

const styles = StyleSheet.create({
  title: { fontFamily: theme.fonts.bold, fontSize: 20 },
});
