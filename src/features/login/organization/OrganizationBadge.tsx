import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { StyleSheet, View } from 'react-native';
import type { OrganizationSegment } from '@/core/startup/contract';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { EntryText } from '../frame/EntryHeading';

interface Props {
  segment: Pick<OrganizationSegment, 'name' | 'theme'> | undefined;
  /** The logo's size, in place of the theme's. */
  box?: { width: number; height: number };
}

/** An organisation's logo and name; an office building while it has no logo. */
export function OrganizationBadge({ segment, box }: Props) {
  const logo = segment?.theme?.organizationLogin?.organizationLogo;
  return (
    <View style={styles.badge}>
      {logo?.uri ? (
        <CommonImage
          source={{ uri: logo.uri }}
          {...(box ?? { ratio: logo.ratio, widthPercentage: logo.widthPercentage })}
          style={styles.logo}
        />
      ) : (
        <Illustration pictures={[officeBuilding]} size={104} />
      )}
      {segment?.name ? <EntryText style={styles.name}>{segment.name}</EntryText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', gap: 8 },
  logo: { borderRadius: theme.radius.card, overflow: 'hidden' },
  name: { fontFamily: theme.fonts.semi },
});
