import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import type { DeliveryFieldName } from '../fields/deliveryFields';
import { DeliveryInput } from '../fields/DeliveryInput';

interface Props {
  field: DeliveryFieldName;
  errorText?: string | null;
}

/** A typed detail, bound to the form's store. */
export const DetailInput = observer(function DetailInput({ field, errorText }: Props) {
  const { details, isSelfService, setDetail } = useDeliveryFormStore();
  return (
    <DeliveryInput
      field={field}
      isSelfService={isSelfService}
      value={details[field]}
      errorText={errorText}
      onChangeText={(text) => setDetail(field, text)}
    />
  );
});

/** Short details, side by side. */
export function DetailInputsRow({ fields }: { fields: DeliveryFieldName[] }) {
  return (
    <View style={styles.row}>
      {fields.map((field) => (
        <View key={field} style={styles.share}>
          <DetailInput field={field} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  share: { flex: 1 },
});
