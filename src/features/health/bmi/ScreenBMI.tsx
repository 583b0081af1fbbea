/*
 * Asks for height, weight, gender and birth year and submits them for a BMI. The inputs, the error
 * text and the submit action live in the physical-stats store that the screen provides, and the
 * fields read from it and write changes back to it directly. The form appears only after the
 * store's load has ended, so that fields are not typed into while the load is still running.
 */
import running from 'fluentui-emoji/icons/flat/person-running-default.svg';
import heart from 'fluentui-emoji/icons/flat/red-heart.svg';
import ruler from 'fluentui-emoji/icons/flat/straight-ruler.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { GENDER_FEMALE, GENDER_MALE } from '@/core/user/gender';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { guardAnswers } from '@/navigation/secondTap';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { ButtonGroup } from '@/ui/choices/ButtonGroup';
import { FieldError } from '@/ui/fields/FieldError';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { TextMed } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { cardIcons } from '../cards/cardIcons';
import { StorePhysicalStatsProvider, useStorePhysicalStats } from './StorePhysicalStats';

/**
 * Same order as the two headings of the button group, since the chosen index is looked up here.
 * Swapping only one of them would store the wrong gender.
 */
const GENDERS = [GENDER_FEMALE, GENDER_MALE] as const;
/**
 * In characters, with the decimal mark counted: 170.5 takes all five. The keys also fix which
 * store inputs NumberField can edit.
 */
const MAX_LENGTHS = { height: 5, weight: 5, birthYear: 4 };

/**
 * The provider has to sit outside BMIStatsInput, which reads the store from it.
 */
export function ScreenBMI() {
  return (
    <StorePhysicalStatsProvider>
      <ScreenRoot>
        <CrossPlatformStatusBar />
        <TopBar isBack testIdBack="BMIBackBtn" center={<HeadLine>{t('BMICalculator:inputScreen:topBar')}</HeadLine>} />
        <BMIStatsInput />
      </ScreenRoot>
    </StorePhysicalStatsProvider>
  );
}

/**
 * An observer apart from the screen, so store changes redraw the form and leave the top bar alone.
 */
const BMIStatsInput = observer(function BMIStatsInput() {
  const store = useStorePhysicalStats();
  const isLoading = store.load.status === 'loading';
  // On a small phone the genders come up where the drawer's row was.
  useEffect(() => {
    // Runs when loading gives way to the form, and at once if nothing was loading at mount. It has
    // to stand before the early return below, as hooks may not be skipped on some renders.
    if (!isLoading) guardAnswers();
  }, [isLoading]);
  if (isLoading) return <LoadingSpinner isFetching />;

  const companion = bySegment(store.rootStore.userInfoStore.segmentId, { default: heart, HALVREN: running });
  // While the store's gender is neither of the two, the search gives -1 and no button is marked as
  // chosen. Any error stands right above the submit button, which shows its loading state for as
  // long as the submit runs.
  return (
    <FormScroll contentContainerStyle={styles.content}>
      <ServedPicture
        name="bmiCalculator"
        width={132}
        standIn={[cardIcons.bmiCard, companion, ruler]}
        style={styles.picture}
      />
      <TextMed isCentered color={theme.text}>
        {t('BMICalculator:inputScreen:description')}
      </TextMed>
      <View style={styles.row}>
        <NumberField name="height" />
        <NumberField name="weight" />
      </View>
      <ButtonGroup
        headingArray={[t('BMICalculator:inputScreen:female'), t('BMICalculator:inputScreen:male')]}
        current={GENDERS.findIndex((gender) => gender === store.inputs.gender)}
        onChooseOption={(index) => store.change({ gender: GENDERS[index] })}
        accessibilityLabel={t('BMICalculator:inputScreen:gender')}
      />
      <View style={styles.row}>
        <NumberField name="birthYear" />
      </View>
      <View style={styles.footer}>
        <FieldError text={store.errorText} isCentered fontSize={14} />
        <PendrixButton
          text={t('BMICalculator:inputScreen:button')}
          isLoading={store.submit.isRunning}
          onPress={store.submit.run}
          testID="bmiSubmit"
        />
      </View>
    </FormScroll>
  );
});

/**
 * One name serves as store key, label key, length limit and test id, so a new field needs an entry
 * in each of these places.
 */
const NumberField = observer(function NumberField({ name }: { name: keyof typeof MAX_LENGTHS }) {
  const store = useStorePhysicalStats();
  // A field that already holds a value is selected on focus, so typing replaces it. The birth year
  // gets a keyboard of digits only, while the other two may need a decimal mark. Input is stored
  // as text, just as typed.
  return (
    <PendrixTextInput
      label={t(`BMICalculator:inputScreen:${name}`)}
      keyboardType={name === 'birthYear' ? 'number-pad' : 'numeric'}
      maxLength={MAX_LENGTHS[name]}
      selectTextOnFocus={store.inputs[name] !== ''}
      value={store.inputs[name]}
      onChangeText={(text) => store.change({ [name]: text })}
      testID={`bmi-${name}`}
      container={styles.field}
    />
  );
});

/**
 * The footer takes up spare height and holds its content at the bottom, so on a tall screen the
 * button sits low, and on a short one it simply follows the fields.
 */
const styles = StyleSheet.create({
  content: { gap: 18, padding: 20 },
  picture: { alignSelf: 'center' },
  row: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: 10 },
});
