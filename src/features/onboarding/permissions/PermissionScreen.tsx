/*
 * Wraps a request in a scrolling column on the look's ground colour. In a Corvena organisation the
 * logo from `segmentTheme` comes first and the Corvena bar last; elsewhere there is no logo on
 * top, and the foot shows a `Logo`. The children stand directly in the column, so a request in
 * them can grow into its free height.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import { TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { CorvenaLogoBottomBar } from '@/ui/brand/CorvenaLogoBottomBar';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { TextSmall } from '@/ui/text/texts';
import type { PermissionLook } from './look';

interface Props extends PropsWithChildren {
  look: PermissionLook;
  segmentTheme?: SegmentTheme;
}

/** A whole screen around a `PermissionRequest`: the organisation's logo above it, and the edition's below. */
export function PermissionScreen({ look, segmentTheme, children }: Props) {
  // White text, compared with the exact `TEXT_WHITE` value, is taken as the sign of a dark ground.
  return (
    <ScrollView bounces={false} style={{ backgroundColor: look.ground }} contentContainerStyle={styles.column}>
      {getIsCorvenaOrg() && <OrganizationImage segmentTheme={segmentTheme} />}
      {children}
      <EditionLogo isOnDark={look.textColor === TEXT_WHITE} />
    </ScrollView>
  );
}

function OrganizationImage({ segmentTheme }: Pick<Props, 'segmentTheme'>) {
  const logo = segmentTheme?.organizationLogin?.organizationLogo;
  // A theme without a logo address leaves no gap: the margin belongs to the image, which isn't
  // rendered.
  if (!logo?.uri) return null;
  return (
    <CommonImage
      testID="organizationImage"
      source={{ uri: logo.uri }}
      ratio={logo.ratio}
      widthPercentage={logo.widthPercentage}
      style={styles.organization}
    />
  );
}

function EditionLogo({ isOnDark }: { isOnDark: boolean }) {
  // For HALVREN and TUSLAN no edition is named to `Logo`, and a line of text is added beneath;
  // other app types outside a Corvena organisation get the PENDRIX logo alone.
  const hasOwnLogo = getAppType() === appTypes.HALVREN || getAppType() === appTypes.TUSLAN;
  return (
    <View style={styles.footer}>
      {getIsCorvenaOrg() ? (
        <CorvenaLogoBottomBar />
      ) : (
        <Logo edition={hasOwnLogo ? undefined : 'PENDRIX'} isWhite={isOnDark} height={30} />
      )}
      {hasOwnLogo && (
        <TextSmall isCentered fontSize={11} color={theme.textMuted}>
          {t('RegisterOptions:footer.text')}
        </TextSmall>
      )}
    </View>
  );
}

/**
 * `flexGrow` makes the column at least as tall as the scroll view, yet lets longer content scroll.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 28, paddingVertical: 20 },
  organization: { marginBottom: 12 },
  footer: { alignSelf: 'stretch', alignItems: 'center', gap: 6, marginTop: 20 },
});
