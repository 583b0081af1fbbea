import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { NotificationsCircle } from '@/ui/topBar/badges';
import { ButtonFace } from './ButtonFace';
import type { TabButton } from './tabButtons';
import { usePurchaseMark } from './usePurchaseMark';

interface Props {
  button: TabButton;
  isActive?: boolean;
  isBusy?: boolean;
  onPress: () => void;
}

/** One touch target of the tab bar, with its mark of unseen activities or of a purchase. */
export const Button = observer(function Button({ button, isActive = false, isBusy = false, onPress }: Props) {
  const { isHasUnSeenActivities } = useRootStore().userInfoStore;
  const badge = isHasUnSeenActivities ? button.badge : undefined;
  const hasPurchaseMark = usePurchaseMark(button, isActive);

  return (
    <Pressable
      role="button"
      aria-label={t(button.spokenLabel ?? button.label)}
      accessibilityState={{ selected: isActive }}
      aria-current={isActive && 'page'}
      aria-busy={isBusy}
      testID={`tabBar-${button.opens}`}
      onPress={onPress}
      style={({ pressed }) => [styles.button, (pressed || isBusy) && styles.dimmed]}
    >
      <ButtonFace
        icon={button.icon[isActive ? 'active' : 'inactive']}
        setIcon={button.inSet && `${button.inSet}${isActive ? 'IconActive' : 'Icon'}`}
        label={t(button.label)}
        isActive={isActive}
      >
        {(badge === 'dot' || hasPurchaseMark) && <View testID="RedCircle" style={styles.redCircle} />}
        {badge === 'count' && (
          <View style={styles.countSeat}>
            <NotificationsCircle style={styles.count} />
          </View>
        )}
      </ButtonFace>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.6 },
  // Wider than the icon, so that a long number is not cut to the icon's width.
  countSeat: { position: 'absolute', top: -7, start: 12, width: 48 },
  count: { top: 0, start: 0, end: 'auto', boxShadow: `0 0 0 1.5px ${theme.surface}` },
  redCircle: {
    position: 'absolute',
    top: -1,
    end: -1,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: theme.danger,
    boxShadow: `0 0 0 1.5px ${theme.surface}`,
  },
});
