/*
 * Shows a card's reminder switch, which is on only when the reminder is stored as wanted and the
 * phone lets notifications through. The stored wish lives in the home store, while the phone's
 * state is kept locally and read again when the user returns or has been asked for permission.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { areNotificationsMuted, letNotificationsThrough } from '@/core/push/letNotificationsThrough';
import { theme } from '@/editions/theme';
import { useOnReturn } from '@/navigation/focus';
import { Switch } from '@/ui/choices/Switch';
import { Icon } from '@/ui/Icon';
import { TextMedMerova } from '@/ui/text/texts';
import { type ReminderType, reminderTypes } from '../records';
import { reminderFields, useHomeMerovaStore } from '../store/HomeMerovaStore';

const labelKeys = {
  [reminderTypes.sleep]: 'HomeMerova:sleepCard.stepTwo.text6',
  [reminderTypes.steps]: 'HomeMerova:stepsCard.text7',
  [reminderTypes.water]: 'HomeMerova:waterCard.text4',
} as const;

/** The last row of a card: its daily reminder. */
export const ReminderSwitch = observer(function ReminderSwitch({ reminderType }: { reminderType: ReminderType }) {
  const store = useHomeMerovaStore();
  // Starts as not muted, so the switch follows the stored wish until the phone has answered.
  const [isMuted, setIsMuted] = useState(false);
  const checkPhone = async () => setIsMuted(await areNotificationsMuted());
  useOnReturn(checkPhone);
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!store.featureFlags?.isVersion7_5Merova) return null;
  const label = t(labelKeys[reminderType]);
  function change(isGetReminder: boolean) {
    // The wish is stored without waiting for the phone's permission. Only switching on asks for
    // it, and the phone is then checked again, so a refusal turns the switch back off while the
    // wish remains stored.
    void store.updateGetReminderNotification({ reminderType, isGetReminder });
    if (isGetReminder) void letNotificationsThrough('HomeMerova:reminder.notAllowed').then(checkPhone);
  }

  return (
    <View style={styles.row}>
      <Icon name="notifications-outline" size={20} color={theme.accentText} />
      <TextMedMerova fontSize={14} style={styles.label}>
        {label}
      </TextMedMerova>
      <Switch
        value={store[reminderFields[reminderType]] && !isMuted}
        onValueChange={change}
        accessibilityLabel={label}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  label: { flex: 1 },
});
