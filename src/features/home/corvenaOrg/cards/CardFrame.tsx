import { observer } from 'mobx-react-lite';
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { BottomRowButtonAndText } from '@/ui/cards/BottomRowButtonAndText';
import { useMainColor } from '@/ui/useMainColor';

type Props = PropsWithChildren<Omit<ComponentProps<typeof BottomRowButtonAndText>, 'color'>> & { testID: string };

/** A card's body over its bottom row. The body and the row's button both lead to the same place. */
export const CardFrame = observer(function CardFrame({ children, testID, ...row }: Props) {
  return (
    <>
      <PlatformTouchable onPress={row.onPress} testID={testID} style={styles.body}>
        {children}
      </PlatformTouchable>
      <BottomRowButtonAndText {...row} color={useMainColor()} containerStyle={styles.row} />
    </>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  row: { paddingHorizontal: 14, paddingTop: 8, paddingBottom: 14 },
});
