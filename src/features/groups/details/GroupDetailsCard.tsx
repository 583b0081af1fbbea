/*
 * Draws the coloured card at the top of the group details, either as text or as input fields,
 * depending on isInEdit in the details store. The card's one button opens the editing or saves it,
 * and the store closes the fields again when a save succeeds. The colours are worked out once,
 * when the module loads, and shared by both views. Each part is an observer, so it redraws when
 * the store values it reads change.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FieldError } from '@/ui/fields/FieldError';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { Body, Caption, Heading } from '@/ui/text/typography';
import { GROUP_DESCRIPTION_MAX_LENGTH, GROUP_NAME_MAX_LENGTH } from '../contract';
import { getGroupPictures } from '../groupPictures';
import { useGroupDetailsStore } from './StoreGroupDetails';

const NAME_LABEL: TextKey = 'CorvenaOrg.Group:details.name.label';
const DESCRIPTION_LABEL: TextKey = 'CorvenaOrg.Group:details.description.label';

// CORVENA_ORG sets dark, labelled values on a light card; the others set them on the edition's gradient.
const isLight = getIsCorvenaOrg();
const color = isLight ? theme.text : theme.onAccent;
/**
 * The light card gives the gradient the same colour at both ends, which makes it a plain surface.
 */
const [colorFrom, colorTo] = isLight ? [theme.background, theme.background] : theme.gradient;
/**
 * An empty object leaves the inputs with their own look. The const assertion keeps 'underlined' a
 * literal type, so that it fits the variant prop after spreading.
 */
const fieldLook = isLight
  ? {}
  : ({ variant: 'underlined', textColor: color, placeholderColor: color, onFocusColor: color } as const);

/** The group's name and description, and their editing. */
export const GroupDetailsCard = observer(function GroupDetailsCard() {
  const store = useGroupDetailsStore();
  return (
    <Gradient colorFrom={colorFrom} colorTo={colorTo} style={styles.card}>
      {store.isInEdit ? <Fields /> : <Values />}
      <PendrixButton
        {...(store.isInEdit
          ? { text: t('groupDetails:save'), iconName: 'checkmark', onPress: store.save.run, testID: 'saveGroup' }
          : {
              text: t('groupDetails:edit'),
              iconName: 'pencil',
              // Goes through the setter because opening the fields must also reset both drafts and
              // the name error.
              onPress: () => store.setIsInEdit(true),
              testID: 'editGroup',
            })}
        isLoading={store.save.isRunning}
        iconSize={16}
        textColor={color}
        backgroundColor={withOpacity(color, 0.12)}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </Gradient>
  );
});

/**
 * An empty description is shown as the "no description" text; the || matters here, since ?? would
 * let the empty string through and leave a gap.
 */
const Values = observer(function Values() {
  const { groupName, groupDescriptionText, rootStore } = useGroupDetailsStore();
  return (
    <View style={styles.row}>
      <View style={styles.values}>
        <View>
          {isLight && <Caption>{t(NAME_LABEL)}</Caption>}
          <Heading writtenAs="name" role="heading" color={color}>
            {groupName}
          </Heading>
        </View>
        <View>
          {isLight && <Caption>{t(DESCRIPTION_LABEL)}</Caption>}
          <Body writtenAs="prose" color={color}>
            {groupDescriptionText || t('groupDetails:noDescription')}
          </Body>
        </View>
      </View>
      <CommonImage
        source={getGroupPictures(rootStore.userInfoStore.segmentId).groupDetailsImg}
        width={92}
        height={92}
      />
    </View>
  );
});

/**
 * The two inputs are bound differently on purpose. The name has a defaultValue because its draft
 * starts empty and is tidied on each change: bound as a value, the field would open blank, and the
 * space typed after "Gate" would vanish at once. The description's draft is kept as typed and
 * starts from the saved text, so it can be the input's value. On the gradient the name error takes
 * the text colour instead of theme.danger.
 */
const Fields = observer(function Fields() {
  const store = useGroupDetailsStore();
  return (
    <>
      <PendrixTextInput
        {...fieldLook}
        label={t(NAME_LABEL)}
        defaultValue={store.groupName}
        onChangeText={store.setGroupNameNew}
        maxLength={GROUP_NAME_MAX_LENGTH}
        testID="groupNameInput"
      />
      <FieldError text={store.nameError} color={isLight ? theme.danger : color} />
      <PendrixTextInput
        {...fieldLook}
        multiline
        label={t(DESCRIPTION_LABEL)}
        value={store.groupDescriptionTextNew}
        onChangeText={store.setGroupDescriptionTextNew}
        maxLength={GROUP_DESCRIPTION_MAX_LENGTH}
        style={styles.description}
      />
    </>
  );
});

/**
 * The flex on values gives the texts the width left beside the 92-wide picture, and alignSelf
 * keeps the button from stretching across the card.
 */
const styles = StyleSheet.create({
  card: { gap: 14, margin: 16, padding: 18, borderRadius: theme.radius.card },
  row: { flexDirection: 'row', gap: 12 },
  values: { flex: 1, gap: 8 },
  description: { minHeight: 76 },
  button: { alignSelf: 'flex-start', height: 40, paddingHorizontal: 16 },
  buttonText: { fontSize: 16 },
});
