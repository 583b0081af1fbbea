/*
 * Draws an organisation's logo, alone or as a badge with its name underneath. Both components
 * accept an undefined segment: the logo then falls back to the office building, and the name is
 * left out.
 */
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { StyleSheet, View } from 'react-native';
import type { OrganizationSegment } from '@/core/startup/contract';
import { theme } from '@/editions/theme';
import { EntryText } from '@/ui/entry/EntryHeading';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';

interface Props {
  segment: Pick<OrganizationSegment, 'name' | 'theme'> | undefined;
}

/** The logo in an organisation's theme; an office building while it has none. */
export function OrganizationLogo({ segment }: Props) {
  // Each level of the theme may be absent, and the empty object keeps the destructuring from
  // throwing. The picture's address alone decides between logo and fallback; ratio and width may
  // be undefined and are passed on as they are.
  const { uri, ratio, widthPercentage } = segment?.theme?.organizationLogin?.organizationLogo ?? {};
  if (!uri) return <Illustration pictures={[officeBuilding]} size={104} />;
  return <CommonImage source={{ uri }} ratio={ratio} widthPercentage={widthPercentage} style={styles.logo} />;
}

/** An organisation's logo and name. */
export function OrganizationBadge({ segment }: Props) {
  return (
    <View style={styles.badge}>
      <OrganizationLogo segment={segment} />
      {segment?.name ? <EntryText style={styles.name}>{segment.name}</EntryText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', gap: 8 },
  logo: { borderRadius: theme.radius.card, overflow: 'hidden' },
  name: { fontFamily: theme.fonts.semi },
});
