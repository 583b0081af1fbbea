/*
 * Lays out the self-service form in one of two shapes, depending on whether a places search is
 * available. With it, country and address are chosen through a picker and a search screen, and
 * just the apartment and zip code are typed; without it, every part of the address is a text
 * field. Both shapes read and write the same details in the form's store. getTypedFields gives the
 * typing order, from which each field learns its position, so that list and the layout have to
 * change together.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { isPlacesAvailable } from '@/features/onboarding/search/placesService';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { SelectField } from '@/ui/fields/SelectField';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { CountryPicker } from '@/ui/phone/CountryPicker';
import { PhoneInputCorvenaOrg } from '@/ui/phone/PhoneInputCorvenaOrg';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import type { DeliveryFieldName } from '../fields/deliveryFields';
import { DetailInput, DetailInputsRow, type PropsOfField } from './DetailInput';

/**
 * Merely the row that the picker marks while the store has no country code. It is not written to
 * the store, so the field stays empty until the user chooses.
 */
const PRESELECTED_COUNTRY_CODE = 'RU';

/**
 * Has to follow the order on the screen, since the index is the field's place in the typing turn.
 * The comment, for instance, is number 5 with a places search and number 9 without. It is a
 * function because the answer of isPlacesAvailable is asked at each call, not once when the module
 * loads.
 */
const getTypedFields = (): DeliveryFieldName[] => [
  'userName',
  'phone',
  'email',
  ...(isPlacesAvailable()
    ? (['apartment', 'zipCode'] as const)
    : (['country', 'city', 'street', 'zipCode', 'houseNumber', 'apartment'] as const)),
  'comment',
];

/** The fields of a self-service segment, whose members may live anywhere. Without a places search all is typed. */
export const DeliveryFormSelfService = observer(function DeliveryFormSelfService() {
  // The phone has an input of its own here, so it is bound to details and setDetail by hand, as
  // DetailInput does for the other fields.
  const { details, inputErrorName, inputErrorEmail, setDetail } = useDeliveryFormStore();
  const inTurn = useFieldsInTurn();
  // The country and the address, which are chosen, follow the e-mail.
  const lastFields = isPlacesAvailable() ? ['email', 'comment'] : ['comment'];
  // A field that is drawn but absent from getTypedFields would get position -1. With a places
  // search both the e-mail and the comment count as last: the e-mail because a chosen field comes
  // next, the comment because nothing does.
  const propsOf: PropsOfField = (field) => inTurn(getTypedFields().indexOf(field), lastFields.includes(field));
  return (
    <>
      <DetailInput field="userName" errorText={inputErrorName} {...propsOf('userName')} />
      <PhoneInputCorvenaOrg
        {...propsOf('phone')}
        isSelfServiceSegment
        value={details.phone}
        onChange={(phone) => setDetail('phone', phone)}
      />
      <DetailInput field="email" errorText={inputErrorEmail} {...propsOf('email')} />
      <View style={styles.heading}>
        <TitleBig role="heading">{t('DeliveryForm:form.address')}</TitleBig>
        <TextRegular color={theme.textMuted}>{t('DeliveryForm:form.address.explanation')}</TextRegular>
      </View>
      {isPlacesAvailable() ? (
        <>
          <CountryInput />
          <AddressInput />
          <DetailInputsRow fields={['apartment', 'zipCode']} propsOf={propsOf} />
        </>
      ) : (
        <>
          <DetailInputsRow fields={['country', 'city']} propsOf={propsOf} />
          <DetailInputsRow fields={['street', 'zipCode']} propsOf={propsOf} />
          <DetailInputsRow fields={['houseNumber', 'apartment']} propsOf={propsOf} />
        </>
      )}
      <DetailInput field="comment" {...propsOf('comment')} />
    </>
  );
});

/**
 * Whether the picker is open concerns nobody else, so it is local state; the chosen country goes
 * to the store through setCountry, and the field shows it from details.country.
 */
const CountryInput = observer(function CountryInput() {
  const { details, countryCode, setCountry } = useDeliveryFormStore();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectField
        testID="countryInputDelivery"
        iconName="globe-outline"
        placeholder={t('DeliveryForm:form.inputs.label.country')}
        value={details.country}
        onPress={() => setIsOpen(true)}
      />
      <CountryPicker
        isVisible={isOpen}
        selectedCode={countryCode ?? PRESELECTED_COUNTRY_CODE}
        onSelect={setCountry}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
});

/**
 * Writes nothing itself. The search screen receives the whole store as a parameter, and this field
 * redraws when details.address changes, because it is read here during an observer's render.
 */
const AddressInput = observer(function AddressInput() {
  const store = useDeliveryFormStore();
  return (
    <SelectField
      testID="addressInputDelivery"
      iconName="location-outline"
      placeholder={t('DeliveryForm:form.inputs.label.address')}
      value={store.details.address}
      onPress={() => navigate(routes.SEARCH_ADDRESS, { store })}
    />
  );
});

const styles = StyleSheet.create({ heading: { marginTop: 10 } });
