import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { TextMed } from '@/ui/text/texts';
import type { CarouselLook } from './carouselLook';
import { PADDING } from './CouponsCarousel';

interface Props extends PropsWithChildren {
  look: CarouselLook;
  title: string;
  /** Without it there is no show-all link. */
  onShowAll?: () => void;
}

/** A section's title, with the show-all link or `children` at the other end. */
export const Headline = observer(function Headline({ look, title, onShowAll, children }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const showAll = t('home:carousels.showAll', null, look.linkSegmentId ?? segmentId);
  return (
    <View style={styles.row}>
      <TextMed role="heading" numberOfLines={2} style={[styles.title, look.title]}>
        {title}
        {look.titleEnding}
      </TextMed>
      {onShowAll && (
        <PlatformTouchable
          testID="carouselShowAll"
          accessibilityLabel={title ? `${showAll}: ${title}` : showAll}
          style={styles.link}
          onPress={onShowAll}
        >
          <TextMed isWithoutScale color={look.linkColor} style={look.isOlder && styles.underlined}>
            {showAll}
          </TextMed>
          {!look.isOlder && <Icon name="chevron-forward" size={18} color={look.linkColor} isMirrored />}
        </PlatformTouchable>
      )}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: PADDING },
  title: { flex: 1 },
  link: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 2 },
  underlined: { textDecorationLine: 'underline' },
});
