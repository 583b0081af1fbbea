import { isValidElement, type PropsWithChildren, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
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
  testID?: string;
}

/** A card of the community tab, under its titled strip. */
export function Section({ image, title, onPress, testID, children }: Props) {
  return (
    <Card style={styles.card}>
      <PlatformTouchable onPress={onPress} hitSlop={8} testID={testID} style={styles.strip}>
        {isValidElement(image) ? image : <CommonImage source={image} width={30} height={30} />}
        <Strong style={styles.title}>{title}</Strong>
        <Icon name="chevron-forward" isMirrored size={18} color={theme.textMuted} />
      </PlatformTouchable>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
