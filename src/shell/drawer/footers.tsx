/*
 * Draws what stands at the bottom of the drawer in the different editions. The generic and the
 * Tuslan footers share the PoweredBy mark, which one of them ties to a segment and the other shows
 * to everyone; the third footer is a plain logo. The automatic top margin of the logo style takes
 * up the free height, which pushes the mark to the lower edge.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { Logo } from '@/ui/images/Logo';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextSmall } from '@/ui/text/texts';
import { Divider } from './dividers';
import { look } from './look';
import { getVersionText, isVersionShown } from './version/versionText';

function PoweredBy() {
  const logo = (
    <View style={styles.makersLogo}>
      <TextSmall color={theme.textMuted}>{t('Drawer:poweredBy')}</TextSmall>
      <Logo edition="CORVENA_ORG" height={22} />
    </View>
  );
  return (
    <View testID="drawer-poweredBy" style={styles.logo}>
      <ServedPicture name="poweredBy" standIn={logo} isStandInSized accessibilityLabel={t('Drawer:poweredBy')} />
    </View>
  );
}

export const GenericFooter = observer(function GenericFooter() {
  // Outside this segment the divider goes too, so no line is left hanging under the last row.
  if (useRootStore().userInfoStore.segmentId !== HALVREN_SEGMENT_ID) return null;
  return (
    <>
      <Divider />
      <PoweredBy />
    </>
  );
});

export const TuslanFooter = observer(function TuslanFooter() {
  // The version depends on the user, whereas the mark below it does not.
  const user = useRootStore().userInfoStore;
  return (
    <>
      {isVersionShown(user) && (
        <TextSmall testID="drawer-version" color={theme.textMuted} style={styles.version}>
          {getVersionText()}
        </TextSmall>
      )}
      <PoweredBy />
    </>
  );
});

export function CorvenaLogo() {
  return (
    <View style={[styles.logo, styles.underRows]}>
      <Logo height={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  makersLogo: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginTop: 'auto',
    paddingHorizontal: look.inset,
    paddingVertical: 12,
  },
  // On a small phone the rows scroll away under this edge.
  underRows: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border },
  version: { paddingHorizontal: look.inset, paddingVertical: 10 },
});
