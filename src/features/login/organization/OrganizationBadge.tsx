import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { StyleSheet, View } from 'react-native';
import type { OrganizationSegment } from '@/core/startup/contract';
import { theme } from '@/editions/theme';
import { EntryText } from '@/ui/entry/EntryHeading';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';

interface Box {
  width: number;
  height: number;
}

interface Props {
  segment: Pick<OrganizationSegment, 'name' | 'theme'> | undefined;
  /** The room for the logo, in place of the theme's size. */
  box?: Box;
}

/** The frame hugs the picture, or the rounded corners would miss it. */
function fitInto(box: Box, ratio = box.width / box.height): Box {
  const width = Math.min(box.width, box.height * ratio);
  return { width, height: width / ratio };
}

/** An organisation's logo and name; an office building while it has no logo. */
export function OrganizationBadge({ segment, box }: Props) {
  const logo = segment?.theme?.organizationLogin?.organizationLogo;
  return (
    <View style={styles.badge}>
      {logo?.uri ? (
        <CommonImage
          source={{ uri: logo.uri }}
          {...(box ? fitInto(box, logo.ratio) : { ratio: logo.ratio, widthPercentage: logo.widthPercentage })}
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
