import tree from 'fluentui-emoji/icons/flat/deciduous-tree.svg';
import house from 'fluentui-emoji/icons/flat/house-with-garden.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import womanWalking from 'fluentui-emoji/icons/flat/woman-walking-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { withOpacity } from '@/editions/contrast';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { isDark, useGround } from './ground';

/**
 * The heights differ, and the row aligns them at the bottom so that they stand on one street.
 * `source` is the key too, so a picture can't be listed twice.
 */
const STREET = [
  { source: officeBuilding, size: 64 },
  { source: tree, size: 44 },
  { source: womanWalking, size: 40 },
  { source: house, size: 52 },
];

/** The picture at the foot of some of Pendrix's entry screens. */
export const BottomPicture = observer(function BottomPicture({
  name = 'organizationCodeBottom',
}: {
  name?: 'organizationCodeBottom' | 'organizationLoginBottom';
}) {
  return (
    <ServedPicture
      name={name}
      standIn={
        <View style={styles.street}>
          {STREET.map(({ source, size }) => (
            <CommonImage key={source} source={source} width={size} height={size} />
          ))}
        </View>
      }
      accessibilityLabel={t('loginScreens:Accessibility.image.bottom')}
      style={styles.centered}
    />
  );
});

/** The mark of Pendrix's maker. */
export const MakersLogo = observer(function MakersLogo() {
  // `to` is the gradient's lower end, the colour behind the foot of the page; `EntryFrame` judges
  // the logo in its top bar by `from` instead. Where white is the readable ink on `to`, both logos
  // turn white.
  const { to, ink } = useGround();
  const isWhite = isDark(to);
  return (
    <ServedPicture
      name="makersLogo"
      accessibilityLabel={t('loginScreens:Accessibility.icon')}
      style={styles.centered}
      standIn={
        <View style={styles.logos}>
          <Logo edition="PENDRIX" isWhite={isWhite} height={18} />
          <View style={[styles.divider, { backgroundColor: withOpacity(ink, 0.35) }]} />
          <Logo edition="CORVENA_ORG" isWhite={isWhite} height={18} />
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  centered: { alignSelf: 'center' },
  street: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  logos: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  divider: { width: 1, height: 16 },
});
