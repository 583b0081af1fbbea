/*
 * Turns the known genders into a row of buttons and reports a press to the caller, which owns the
 * chosen value. The same row serves two forms: a flag from the caller picks the wording and
 * heading, and together with the user's segment it decides the shape and colours.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { type Gender, GENDER_DOESNT_IDENTIFY, GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import { SEARCH_GRAY, TUSLAN_ORANGE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { useMainColor } from '@/ui/useMainColor';
import { Caption } from './FieldRow';

/**
 * The const assertion keeps the translation keys as literals and the genders as their exact
 * values, which onChange needs. The order here is the order on the screen.
 */
const BUTTONS = [
  {
    gender: GENDER_MALE,
    label: 'PersonalDetails:GenderBtnsRow.male',
    corvenaLabel: 'PersonalDetailsCorvenaOrg:editInput.sexButton.man',
    // Only this button tells its state in its test ID; the other two keep a fixed one.
    getTestId: (isSelected: boolean) => (isSelected ? 'maleBtnSelected' : 'maleBtnNotSelected'),
  },
  {
    gender: GENDER_FEMALE,
    label: 'PersonalDetails:GenderBtnsRow.female',
    corvenaLabel: 'PersonalDetailsCorvenaOrg:editInput.sexButton.woman',
    getTestId: () => 'personalDetailsFemaleBtn',
  },
  {
    gender: GENDER_DOESNT_IDENTIFY,
    label: 'PersonalDetails:GenderBtnsRow.doesntIdentify',
    corvenaLabel: 'PersonalDetailsCorvenaOrg:editInput.sexButton.other',
    getTestId: () => 'personalDetailsDoesntIdentifyBtn',
  },
] as const;

interface Props {
  value: Gender | undefined;
  /**
   * Also called for the button that is already selected, so a press never clears the choice.
   */
  onChange: (gender: Gender) => void;
  isFromCorvenaOrg?: boolean;
}

/** The genders as a row of buttons. The third shows only where the organisation offers it. */
export const GenderBtnsRow = observer(function GenderBtnsRow({ value, onChange, isFromCorvenaOrg }: Props) {
  const { segmentId, segmentFeatures } = useRootStore().userInfoStore;
  const mainColor = useMainColor();
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  // The organisation form gets pills in the main colour, even for a Tuslan user. A Tuslan user
  // elsewhere gets pills with orange for the selected one, and everyone else gets outlined buttons
  // with the main colour for the selected one.
  const isPill = isFromCorvenaOrg || isTuslan;
  const selected = { backgroundColor: isTuslan && !isFromCorvenaOrg ? TUSLAN_ORANGE : mainColor };
  const resting = isPill ? { backgroundColor: SEARCH_GRAY, textColor: theme.text } : ({ variant: 'outlined' } as const);
  // Without segment features the third gender is left out. A user whose record already holds it
  // then sees no button selected.
  const offered = BUTTONS.filter(
    ({ gender }) => gender !== GENDER_DOESNT_IDENTIFY || segmentFeatures?.isSupportDoesntIdentifyGender,
  );

  return (
    <View style={styles.block}>
      {isFromCorvenaOrg ? (
        <Caption fontSize={13} color={theme.textMuted}>
          {t('PersonalDetailsCorvenaOrg:editInput.sex')}
        </Caption>
      ) : (
        <Caption>{t('PersonalDetails:label.yourGender', null, segmentId)}</Caption>
      )}
      <View style={styles.row}>
        {offered.map(({ gender, label, corvenaLabel, getTestId }) => {
          // The server may hold a gender as the text of its digit.
          const isSelected = Number(value) === gender;
          // Both the text "1" and the number 1 compare as 1 above, while a missing value becomes
          // NaN, which equals no gender, so nothing is selected.
          const text = t(isFromCorvenaOrg ? corvenaLabel : label, null, segmentId);
          // The spoken label wraps the visible text in a phrase about its state, which colour
          // alone would not convey to a screen reader.
          const spoken = isSelected
            ? 'accessibility:personalDetails.selected'
            : 'accessibility:personalDetails.NotSelected';
          return (
            <PendrixButton
              key={gender}
              {...(isSelected ? selected : resting)}
              text={text}
              accessibilityLabel={t(spoken, { value: text }, segmentId)}
              testID={getTestId(isSelected)}
              onPress={() => onChange(gender)}
              style={[styles.button, isPill && styles.pill]}
              textStyle={styles.label}
            />
          );
        })}
      </View>
    </View>
  );
});

/**
 * Equal flex shares the width among two or three buttons alike. The pill's radius of 25 is more
 * than half the height of 44, so its ends are fully round.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, height: 44, paddingHorizontal: 4 },
  pill: { borderRadius: 25 },
  label: { fontSize: 16 },
});
