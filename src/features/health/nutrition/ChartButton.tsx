import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Popover } from '@/ui/sheets/Popover';
import { TextMedMerova } from '@/ui/text/texts';
import { CardStrong, CardText } from '../cards/cardTexts';
import type { MealType, PortionKind } from '../records';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { changePortions } from './nutritionState';
import { getPortionName, portionColors } from './portions';

interface Props {
  mealType: MealType;
  kind: PortionKind;
}

/** One kind of food: its name, which explains it when pressed, between a plus and a minus. */
export function ChartButton({ mealType, kind }: Props) {
  const anchor = useRef<ViewInstance>(null);
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);
  const name = getPortionName(kind);
  return (
    <View style={styles.column}>
      <PortionButton mealType={mealType} kind={kind} action="add" />
      <PlatformTouchable
        ref={anchor}
        onPress={() => setIsExplained(true)}
        testID={`explain-${kind}`}
        style={styles.name}
      >
        <CardText fontSize={12} numberOfLines={1} style={styles.nameText}>
          {name}
        </CardText>
      </PlatformTouchable>
      <PortionButton mealType={mealType} kind={kind} action="remove" />
      <Popover isVisible={isExplained} anchor={anchor} onClose={close} accessibilityLabel={name}>
        <CloseIconButton onPressClose={close} buttonStyle={styles.close} />
        <CardStrong textAlign="start" style={styles.title}>
          {name}
        </CardStrong>
        <TextMedMerova fontSize={14}>{t(`HomeMerova:nutritionCard.chartButtonPopoverText.${kind}`)}</TextMedMerova>
      </Popover>
    </View>
  );
}

function PortionButton({ mealType, kind, action }: Props & { action: 'add' | 'remove' }) {
  const store = useHomeMerovaStore();
  return (
    <PlatformTouchable
      aria-label={t(`HomeMerova:nutritionCard.portion.${action}`, { name: getPortionName(kind) })}
      onPress={() => changePortions(store, mealType, kind, action === 'add' ? 1 : -1)}
      hitSlop={{ left: 8, right: 8, top: 4, bottom: 4 }}
      testID={`${action}-${mealType}-${kind}`}
      style={[styles.button, { backgroundColor: withOpacity(portionColors[kind], 0.6) }]}
    >
      <Icon name={action} size={22} />
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  name: { paddingVertical: 7 },
  nameText: { textDecorationLine: 'underline', textDecorationStyle: 'dotted', textDecorationColor: theme.textMuted },
  button: { width: 52, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 17 },
  close: { top: 0, start: 'auto', end: 0 },
  title: { marginTop: 8, marginBottom: 10, marginEnd: 44 },
});
