import { isValidElement, type PropsWithChildren, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { Strong } from '@/ui/text/typography';

interface Props extends PropsWithChildren {
  image: number | ReactElement;
  title: string;
  /** Opens the screen that the section sums up. */
  onPress: () => void;
  /** Then only the strip opens the screen, and otherwise the whole card. */
  hasButtons?: boolean;
  testID?: string;
}

/** A card of the community tab, under its titled strip. */
export function Section({ image, title, hasButtons, children, ...opener }: Props) {
  const strip = (
    <>
      {isValidElement(image) ? image : <CommonImage source={image} width={30} height={30} />}
      <Strong style={styles.title}>{title}</Strong>
      <Icon name="chevron-forward" isMirrored size={18} color={theme.textMuted} />
    </>
  );
  return (
    <Card {...(!hasButtons && opener)} style={styles.card}>
      {hasButtons ? (
        <PlatformTouchable {...opener} hitSlop={8} style={styles.strip}>
          {strip}
        </PlatformTouchable>
      ) : (
        <View style={styles.strip}>{strip}</View>
      )}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
