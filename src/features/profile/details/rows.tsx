/*
 * Renders the rows for personal details: the typed ones, the city and the mailing-list checkbox. A
 * typed row takes its settings from one table, shows the store's draft and opens the single-field
 * editor. The editor hands the value back through the `onChange` given here, which puts it into
 * the draft, and the row then shows it because it observes the store. The city goes another way:
 * the search screen gets the store's setter as its callback. The checkbox opens nothing and flips
 * its flag in the draft on the spot.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { tidyPhone } from '@/core/validation/tidyText';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Checkbox } from '@/ui/choices/Checkbox';
import type { IconName } from '@/ui/Icon';
import { TextRegular } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { getErrorCodeBirthYear, getErrorCodeEmail, getErrorCodeName, getErrorCodePhoneNumber } from '../checks';
import { FieldRow } from './FieldRow';
import { usePersonalDetailsStore } from './PersonalDetailsStore';

interface Field {
  caption: TextKey;
  label: TextKey;
  icon: IconName;
  keyboardType?: 'email-address';
  isNumeric?: boolean;
  /**
   * Cleans the text as it is typed. Its presence also selects the number pad when no
   * `keyboardType` is given, and `isNumeric` takes precedence over it in the editor.
   */
  removeSpecialCharacters?: (text: string) => string;
  /**
   * The editor shows the returned string under the input as it is; undefined means the value is
   * accepted.
   */
  getErrorCode: (value: string) => string | undefined;
  testID: string;
}

/**
 * These names double as keys of the store's draft, which is read and edited by them.
 */
type FieldName = 'name' | 'email' | 'phoneNumber' | 'birthYear';

const FIELDS: Record<FieldName, Field> = {
  name: {
    caption: 'PersonalDetails:body.yourName',
    label: 'PersonalDetails:label.name',
    icon: 'person-outline',
    getErrorCode: getErrorCodeName,
    testID: 'personalDetailsName',
  },
  email: {
    caption: 'PersonalDetails:body.yourEmail',
    label: 'PersonalDetails:label.email',
    icon: 'mail-outline',
    keyboardType: 'email-address',
    getErrorCode: getErrorCodeEmail,
    testID: 'personalDetailsEmail',
  },
  phoneNumber: {
    caption: 'PersonalDetails:body.yourPhone',
    label: 'PersonalDetails:label.phone',
    icon: 'call-outline',
    removeSpecialCharacters: tidyPhone,
    getErrorCode: getErrorCodePhoneNumber,
    testID: 'personalDetailsPhone',
  },
  birthYear: {
    caption: 'PersonalDetails:body.yourBirthYear',
    label: 'PersonalDetails:label.year',
    icon: 'calendar-outline',
    isNumeric: true,
    getErrorCode: getErrorCodeBirthYear,
    testID: 'personalDetailsYear',
  },
};

/** A detail that is typed, in the single-field editor. */
export const TypedInput = observer(function TypedInput({ name }: { name: FieldName }) {
  const store = usePersonalDetailsStore();
  const { caption, label, icon, keyboardType, isNumeric, removeSpecialCharacters, getErrorCode, testID } = FIELDS[name];
  // Shared by the row and the editor's params, so the editor starts from the draft the row shows
  // and not from the last saved value.
  const shown = { label: t(label), value: store.draft[name], icon };

  // The keyboard follows from the table: email names its own, phoneNumber has a cleaner and
  // birthYear is numeric, so both get 'number-pad', and name falls through to 'default'.
  const openEditor = () =>
    navigate(routes.SET_PERSONAL_DETAILS, {
      ...shown,
      keyboardType: keyboardType ?? (isNumeric || removeSpecialCharacters ? 'number-pad' : 'default'),
      isNumeric,
      removeSpecialCharacters,
      getErrorCode,
      onChange: (value) => store.edit({ [name]: value }),
    });

  return (
    <FieldRow
      {...shown}
      caption={t(caption, null, store.user.segmentId)}
      isLeftToRight={name === 'email'}
      testID={testID}
      onPress={openEditor}
    />
  );
});

/**
 * The city shown comes from `userCityName`, not from the draft as in the typed rows.
 */
export const CityInput = observer(function CityInput() {
  const { user, userCityName, setUserCityName } = usePersonalDetailsStore();
  return (
    <FieldRow
      caption={t('PersonalDetails:body.yourCity', null, user.segmentId)}
      label={t('PersonalDetails:label.city', null, user.segmentId)}
      icon="location-outline"
      value={userCityName}
      testID="personalDetailsCity"
      onPress={() => navigate(routes.SEARCH_CITIES, { onCityChanged: setUserCityName, isFromCorvenaOrg: true })}
    />
  );
});

export const CheckBoxText = observer(function CheckBoxText() {
  const { draft, edit } = usePersonalDetailsStore();
  // The accessibility label names what a press will do, so a checked box is announced with the
  // uncheck text.
  const isChecked = draft.isMailingListOptIn;
  return (
    <Checkbox
      value={isChecked}
      onPress={() => edit({ isMailingListOptIn: !isChecked })}
      checkedColor={useMainColor()}
      borderColor={theme.accentText}
      accessibilityLabel={t(
        isChecked
          ? 'PersonalDetails:Accessibility.label.checkBox.uncheck'
          : 'PersonalDetails:Accessibility.label.checkBox.check',
      )}
      testID={isChecked ? 'mailListChecked' : 'mailListUnchecked'}
      style={styles.checkBox}
    >
      <TextRegular color={theme.text} style={styles.checkBoxText}>
        {t('PersonalDetails:label.checkBox.isMailingOptOn')}
      </TextRegular>
    </Checkbox>
  );
});

const styles = StyleSheet.create({
  checkBox: { gap: 14, paddingHorizontal: 16 },
  checkBoxText: { flex: 1 },
});
