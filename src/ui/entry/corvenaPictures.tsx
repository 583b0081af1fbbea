import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { ServedPicture } from '@/ui/served/ServedPicture';

/**
 * Each disc is 26 wider than its picture: 54 + 26 = 80 at the sides and 78 + 26 = 104 in the
 * middle. `source` is the key as well, so each picture can be listed once.
 */
const PICTURES = [
  { source: trophy, size: 54 },
  { source: runningShoe, size: 78 },
  { source: wrappedGift, size: 54 },
];

/** The organisation edition's picture across the top of its e-mail login and password reset. */
export const CorvenaTopPicture = observer(function CorvenaTopPicture() {
  // The band is laid over its parent absolutely and adds no height of its own, so its size has to
  // come from the box around it.
  return (
    <ServedPicture
      name="corvenaEntryTop"
      accessibilityLabel={t('loginScreens:Accessibility.image.top')}
      standIn={
        <View style={styles.band}>
          {PICTURES.map(({ source, size }) => (
            <View key={source} style={[styles.disc, { width: size + 26, height: size + 26 }]}>
              <CommonImage source={source} width={size} height={size} />
            </View>
          ))}
        </View>
      }
    />
  );
});

/** Its logo at the head of the ways to log in. */
export const CorvenaTopLogo = () => (
  <ServedPicture name="corvenaEntryLogo" standIn={<Logo height={44} />} style={styles.centered} />
);

/** Its logo at the foot of every entry screen. */
export const CorvenaFooter = observer(function CorvenaFooter() {
  // Needs no centring style, because the frame's footer already centres what it holds.
  return (
    <ServedPicture
      name="corvenaFooterLogo"
      standIn={<Logo height={20} />}
      accessibilityLabel={t('loginScreens:Accessibility.icon')}
    />
  );
});

/**
 * The disc's radius of 60 is more than half of the widest disc, 52, so all of them come out round.
 * That holds for pictures up to 94, whose disc would be 120 wide.
 */
const styles = StyleSheet.create({
  band: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    borderBottomStartRadius: 48,
    borderBottomEndRadius: 48,
    backgroundColor: theme.accent,
  },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 60, backgroundColor: theme.surface },
  centered: { alignSelf: 'center' },
});
