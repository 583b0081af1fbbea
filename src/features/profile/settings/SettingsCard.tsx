/*
 * Draws a list of settings as one card, choosing its look once by the user's segment and handing
 * that to the rows. A row becomes a switch or a link depending on whether it has an on/off value.
 * Edition and segment both have a say in the icons.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Switch } from '@/ui/choices/Switch';
import { ListRow } from '@/ui/lists/ListRow';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { IconDisc } from '../IconDisc';
import type { Setting } from './rows';

// Pendrix's links are bare lines of text.
const hasLinkIcons = byEdition({ default: true, PENDRIX: false });

/**
 * A flag that is left out counts as off.
 */
interface Look {
  hasIcons?: boolean;
  hasSeparators?: boolean;
  hasUnderlinedLinks?: boolean;
}

/** A group of settings, each a switch or a link, in the look of the user's segment. */
export const SettingsCard = observer(function SettingsCard({ rows }: { rows: Setting[] }) {
  const look = bySegment<Look>(useRootStore().userInfoStore.segmentId, {
    default: { hasIcons: true, hasSeparators: true },
    TUSLAN: { hasIcons: true },
    MEROVA: { hasUnderlinedLinks: true },
  });
  return (
    <Card style={styles.card}>
      {rows.map((row, index) => (
        <SettingsRow key={row.id} {...row} look={look} isFirst={index === 0} />
      ))}
    </Card>
  );
});

type RowProps = Setting & { look: Look; isFirst: boolean };

const SettingsRow = observer(function SettingsRow(props: RowProps) {
  const { id, icon, served, title, description, isOn, isSending, isDestructive, onPress, look, isFirst } = props;
  const testID = `settings-${id}`;
  // The segment must want icons at all; after that only links can lose theirs. With hasLinkIcons
  // false, a link (isOn undefined) gets none, while a switch that is off (isOn false) keeps its
  // icon.
  const hasIcon = look.hasIcons && (hasLinkIcons || isOn !== undefined);
  const disc = <IconDisc name={icon} isDestructive={isDestructive} />;
  // Shared by both kinds of row. The line is drawn above a row and skipped for the first, so three
  // rows get two lines.
  const row = {
    title: t(title),
    subtitle: description && t(description),
    leading: hasIcon && (served ? <ServedPicture name={served} width={40} standIn={disc} /> : disc),
    style: [styles.row, look.hasSeparators && !isFirst && styles.separated],
  };

  // Compares with undefined because false is a real value: a plain truth test would turn a switch
  // that is off into a link.
  if (isOn === undefined) {
    const titleStyle = [look.hasUnderlinedLinks && styles.underlined, isDestructive && styles.destructive];
    return (
      <ListRow
        {...row}
        isFinal={isDestructive}
        titleStyle={titleStyle}
        onPress={() => void onPress()}
        testID={testID}
      />
    );
  }
  // The handler drops the value the switch reports, so onPress must work out the new state itself.
  // What is shown comes from isOn.
  return (
    <ListRow
      {...row}
      trailing={
        <Switch
          value={isOn}
          disabled={isSending}
          onValueChange={() => onPress()}
          accessibilityLabel={row.title}
          testID={testID}
        />
      }
    />
  );
});

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  row: { paddingHorizontal: 0, paddingVertical: 12 },
  separated: { borderTopWidth: 1, borderColor: theme.border },
  underlined: { fontFamily: theme.fonts.regular, textDecorationLine: 'underline' },
  destructive: { color: theme.danger },
});
