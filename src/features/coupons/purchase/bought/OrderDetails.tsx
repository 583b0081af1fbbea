import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';
import { usePurchaseLook } from '../look/purchaseLook';
import type { Detail } from './DetailRows';

/**
 * Where an order goes, each label above its value. The label is the bold one, except in Tuslan and Corvena; these and
 * Merova centre both. A detail without a value is left out.
 */
export const OrderDetails = observer(function OrderDetails({ details }: { details: Detail[] }) {
  const { segmentId } = useRootStore().userInfoStore;
  const { titleStyle, textStyle } = usePurchaseLook();
  const isValueBold = segmentId === TUSLAN_APP_SEGMENT_ID || getIsCorvenaOrg();
  const isCentered = isValueBold || segmentId === MEROVA_SEGMENT_ID;
  const present = details.filter(({ text }) => text);
  if (present.length === 0) return null;
  return (
    <View style={styles.card}>
      {present.map(({ title, text }) => (
        <View key={title}>
          <TextRegular isCentered={isCentered} style={isValueBold ? textStyle : titleStyle}>
            {title}
          </TextRegular>
          <TextRegular isCentered={isCentered} style={isValueBold ? titleStyle : textStyle}>
            {text}
          </TextRegular>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: 10, padding: 14, borderRadius: theme.radius.field, backgroundColor: theme.tint },
});
