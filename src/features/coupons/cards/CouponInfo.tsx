/*
 * Prints the coupon's title and, below it, an icon with one line on where or how the coupon is
 * used. The line is settled first, because it decides how much room the title gets. The user's
 * segment sets the fonts, colours and pin through `getCustomizeComponents`.
 */
import parcel from 'fluentui-emoji/icons/flat/package.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular } from '@/ui/text/texts';
import { getIsOnline } from '../catalogue/couponType';
import { getCustomizeComponents } from './cardLook';
import type { CouponCardProps } from './CouponCard';
import { couponTypesListSizeParams } from './couponTypesListSizeParams';
import { getLocationLine } from './locationLine';

/** The title and the location line under a card's photo. */
export const CouponInfo = observer(function CouponInfo({
  item,
  isCardBig,
  isHomeCarousel,
  isForSelfService,
}: CouponCardProps) {
  const look = getCustomizeComponents(useRootStore().userInfoStore.segmentId, isCardBig);
  // An empty line removes the icon row and lets the title run to three lines instead of two.
  // Self-service replaces the place outright, so distance, branch and online state are then
  // ignored.
  const line = isForSelfService ? t('couponInfoScreen:SelfService.branchLocation') : getLocationLine(item);

  return (
    <View style={[styles.block, isCardBig && !isHomeCarousel ? styles.free : styles.fixed]}>
      <TextRegular
        numberOfLines={line ? 2 : 3}
        style={[styles.title, isCardBig ? look.textStyle : look.smallCardsText]}
      >
        {item.couponTitle}
      </TextRegular>
      {line !== '' && (
        <View style={styles.location}>
          {isForSelfService ? (
            <CommonImage source={parcel} width={20} height={20} />
          ) : (
            <Icon name={getIsOnline(item) ? 'globe-outline' : look.pinIcon} size={15} color={look.iconColor} />
          )}
          <TextRegular numberOfLines={1} isWithoutScale color={theme.textMuted} style={styles.line}>
            {line}
          </TextRegular>
        </View>
      )}
    </View>
  );
});

/**
 * A small card, and a big one in the home carousel, uses `fixed`: on a 400-wide window its text
 * block is at least 92 high, however short the title. Other big cards use `free` and are as high
 * as their texts and gaps need.
 */
const styles = StyleSheet.create({
  block: { justifyContent: 'space-between', paddingHorizontal: 10, paddingVertical: 8 },
  fixed: { minHeight: couponTypesListSizeParams.cardCouponInfoHeight },
  free: { gap: 10, paddingHorizontal: 12, paddingVertical: 12 },
  title: { lineHeight: 21 },
  location: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  line: { flex: 1 },
});
