/*
 * Draws one text field of the delivery form, with its keyboard settings and texts looked up by
 * field name. The self-service form gets a labelled field that passes on the text as typed.
 * Elsewhere the look follows the value, and address numbers are cleaned before the caller gets
 * them.
 */
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { TextSmall } from '@/ui/text/texts';
import { cleanAddressNumber, type DeliveryFieldName, getDeliveryField } from './deliveryFields';
import { useFieldLook } from './fieldLook';

interface Props extends Omit<TextFieldProps, 'value' | 'onChangeText'> {
  field: DeliveryFieldName;
  value: string | null | undefined;
  onChangeText: (text: string) => unknown;
  /** Labelled, and taken as it is typed. */
  isSelfService?: boolean;
}

/** One typed detail of someone who gets a parcel. */
export const DeliveryInput = observer(function DeliveryInput({ field, value, isSelfService, ...props }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  // Stays above the early return, because React needs the same hooks in the same order at every
  // render.
  const look = useFieldLook(value);
  const { input, placeholder, corvenaOrgLabel, selfServiceLabel, isAddressNumber } = getDeliveryField(field);
  // An absent value becomes an empty text, which keeps the input controlled.
  const common = { ...input, autoCorrect: false, value: value ?? '' };
  if (isSelfService) return <PendrixTextInput {...common} label={selfServiceLabel && t(selfServiceLabel)} {...props} />;

  const name = placeholder && t(placeholder);
  // `onChangeText` comes after the spread props, or the caller's handler would replace the one
  // that cleans numbers. A filled field hides its placeholder, so address numbers repeat the name
  // at the end, hidden from screen readers, which have the label.
  return (
    <PendrixTextInput
      {...common}
      {...look}
      label={getIsCorvenaOrg() && corvenaOrgLabel && t(corvenaOrgLabel)}
      accessibilityLabel={name}
      placeholder={placeholder && t(placeholder, null, segmentId)}
      trailing={
        isAddressNumber && value ? (
          <TextSmall isWithoutScale aria-hidden fontSize={13} color={theme.textMuted}>
            {name}
          </TextSmall>
        ) : null
      }
      {...props}
      onChangeText={(text) => props.onChangeText(isAddressNumber ? cleanAddressNumber(text) : text)}
    />
  );
});
