import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/openLink';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { directionStyles } from '@/ui/text/direction';
import { TextBase } from '@/ui/text/texts';
import type { ContactWay } from './contactWays';

export interface ContactButtonsProps {
  ways: ContactWay[];
}

function ContactButton({ way, ...look }: { way: ContactWay } & Parameters<typeof PendrixButton>[0]) {
  const { icon, text, label, url } = way;
  return (
    <PendrixButton
      text={text}
      iconName={icon}
      aria-label={label && `${label} ${text}`}
      textStyle={label !== undefined && directionStyles.ltr}
      onPress={() => openLink(url)}
      {...look}
    />
  );
}

export function ButtonColumn({ ways }: ContactButtonsProps) {
  return ways.map((way) => <ContactButton key={way.url} way={way} />);
}

export function LinkColumn({ ways }: ContactButtonsProps) {
  return (
    <View>
      {ways.map((way) => (
        <ContactButton key={way.url} way={way} variant="link" textStyle={[directionStyles.ltr, styles.link]} />
      ))}
    </View>
  );
}

export function ButtonRow({ ways }: ContactButtonsProps) {
  return (
    <View style={styles.row}>
      {ways.map((way, index) => (
        <ContactButton key={way.url} way={way} variant={index === 0 ? 'filled' : 'outlined'} style={styles.share} />
      ))}
    </View>
  );
}

export function CircleRow({ ways }: ContactButtonsProps) {
  return (
    <View style={styles.row}>
      {ways.map(({ icon, text, url }) => (
        <PlatformTouchable key={url} onPress={() => openLink(url)} style={styles.option}>
          <View style={styles.circle}>
            <Icon name={icon} size={24} color={theme.accentText} />
          </View>
          <TextBase style={styles.caption}>{text}</TextBase>
        </PlatformTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  share: { flex: 1 },
  link: { fontSize: 16 },
  option: { flex: 1, alignItems: 'center', gap: 8 },
  circle: { padding: 14, borderRadius: 26, backgroundColor: theme.tint },
  caption: { fontSize: 14, fontFamily: theme.fonts.semi, color: theme.text, textAlign: 'center' },
});
