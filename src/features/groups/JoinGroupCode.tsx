/*
 * Shows a group's code inside a dashed button; a press copies the code and then confirms it with a
 * toast.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { showToast } from '@/core/toast/showToast';
import { theme } from '@/editions/theme';
import { clipboard } from '@/platform/sharing';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { Caption, Figure } from '@/ui/text/typography';

/**
 * The toast waits for the clipboard, so a copy that fails is not announced as done.
 */
async function copyCode(code: string) {
  await clipboard.copy(code);
  showToast(t('Groups:codeCopied'));
}

/** The code with which others join a group, and a button that copies it. */
export function JoinGroupCode({ code }: { code: string }) {
  // The press goes through this runner and not straight to copyCode. The code is handed over at
  // the press, so what is copied is the code now on show, which the button's label also reads out
  // to screen readers.
  const copy = useOneAtATime('JoinGroupCode', copyCode);
  return (
    <View style={styles.root}>
      <Caption>{t('groupSettingsMerova:joinGroupCode')}</Caption>
      <PlatformTouchable aria-label={t('Groups:copyCode', { code })} onPress={() => copy.run(code)} style={styles.code}>
        <Figure style={styles.text}>{code}</Figure>
        <Icon name="copy-outline" size={20} color={theme.accentText} />
      </PlatformTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: 'flex-start', gap: 4 },
  code: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderRadius: theme.radius.field,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.accentText,
    backgroundColor: theme.surface,
  },
  text: { fontSize: 17, letterSpacing: 1 },
});
