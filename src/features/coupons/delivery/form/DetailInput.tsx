/*
 * Ties a text input to one detail of the form's store by the field's name, singly or in a row of
 * equal shares.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import type { DeliveryFieldName } from '../fields/deliveryFields';
import { DeliveryInput } from '../fields/DeliveryInput';

export type PropsOfField = (field: DeliveryFieldName) => TextFieldProps;

/**
 * Value and change handler are taken out of the type, so a caller cannot pass its own and cut the
 * input off from the store.
 */
interface Props extends Omit<TextFieldProps, 'value' | 'onChangeText'> {
  field: DeliveryFieldName;
}

/** A typed detail, bound to the form's store. */
export const DetailInput = observer(function DetailInput({ field, ...props }: Props) {
  const { details, isSelfService, setDetail } = useDeliveryFormStore();
  // The caller's props are spread last, so on a clash they win over those set here.
  return (
    <DeliveryInput
      field={field}
      isSelfService={isSelfService}
      value={details[field]}
      onChangeText={(text) => setDetail(field, text)}
      {...props}
    />
  );
});

/** Short details, side by side. */
export function DetailInputsRow({ fields, propsOf }: { fields: DeliveryFieldName[]; propsOf?: PropsOfField }) {
  // Without propsOf the spread of undefined adds nothing, and the inputs simply have no place in a
  // typing turn.
  return (
    <View style={styles.row}>
      {fields.map((field) => (
        <View key={field} style={styles.share}>
          <DetailInput field={field} {...propsOf?.(field)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  share: { flex: 1 },
});
