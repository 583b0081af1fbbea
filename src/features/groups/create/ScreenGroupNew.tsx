/*
 * Shows the form that creates a group from a name. The texts, the length limit and the layout come
 * from a `look` picked by edition, while the name, the error and the request live in a store that
 * the screen provides around the form. Typing writes to the store, and the button or the
 * keyboard's done key starts its request. The form observes the store, so the error text and the
 * loading state follow from there.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { CommonImage } from '@/ui/images/CommonImage';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Body, Heading } from '@/ui/text/typography';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { GROUP_NAME_MAX_LENGTH } from '../contract';
import { getGroupPictures } from '../groupPictures';
import { GroupNewStoreProvider, useGroupNewStore } from './StoreGroupNew';

/**
 * What differs between editions. The texts are held as keys and translated while rendering, so
 * this can be built before a language is in use. Without `maxLength` the field sets no limit, and
 * without `event` nothing is sent.
 */
interface Look {
  topBar: TextKey;
  title: TextKey;
  label: TextKey;
  button: TextKey;
  maxLength?: number;
  /** Sent on every press of the button. */
  event?: string;
  /** MEROVA's: a large name on the page itself, and the button midway below it. */
  isBare?: boolean;
  testID: string;
}

/**
 * Editions that differ in a few points spread this and override those.
 */
const COMMON: Look = {
  topBar: 'Groups:circlesStrip.newGroup.title',
  title: 'newGroup:newGroup.title',
  label: 'newGroup:newGroup.inputTitle',
  button: 'newGroup:newGroup.buttonCreate',
  maxLength: GROUP_NAME_MAX_LENGTH,
  event: analyticsEvents.COMMUNITY_GOTO_GROUPS,
  testID: 'newGroupName',
};

/**
 * `as const` keeps "underlined" a literal type and not a plain string, which a prop with a fixed
 * set of variants would refuse.
 */
const BARE_FIELD = { variant: 'underlined', fontSize: 20, fontFamily: theme.fonts.bold } as const;

/**
 * Picked once, when the module loads. CORVENA_ORG names `maxLength: undefined` after the spread to
 * remove the limit of 15 that it would inherit. MEROVA is written out in full without the spread,
 * so it has no `event` and its presses send none.
 */
const look = byEdition<Look>({
  default: COMMON,
  CORVENA_ORG: { ...COMMON, label: 'CorvenaOrg.newGroup:newGroup.inputTitle', maxLength: undefined },
  MEROVA: {
    topBar: 'groupNewMerova:topBar.title',
    title: 'groupNewMerova:title',
    label: 'groupNewMerova:newGroupName.input.label',
    button: 'groupNewMerova:newGroup.buttonCreate',
    maxLength: GROUP_NAME_MAX_LENGTH,
    isBare: true,
    testID: 'merovaNewGroupName',
  },
});

/**
 * The provider has to enclose Form, which takes its store from it. This component sits outside the
 * provider and so cannot read that store itself.
 */
export function ScreenGroupNew({ params }: ScreenProps<'GROUP_NEW'>) {
  return (
    <GroupNewStoreProvider owners={params}>
      <ScreenRoot>
        <ScreenTopBar isWithCoins={!getIsCorvenaOrg()} title={t(look.topBar)} />
        <Form />
      </ScreenRoot>
    </GroupNewStoreProvider>
  );
}

const Form = observer(function Form() {
  const store = useGroupNewStore();
  const { segmentId } = useRootStore().userInfoStore;

  // Serves both the button and the keyboard's done key, so the two cannot drift apart.
  function create() {
    // A second press while the request is under way stops here, before it can ask for another
    // group or send the event again.
    if (store.create.isRunning) return;
    // Not awaited, so the event below goes out without waiting for the answer, and a refused name
    // counts as well.
    void store.create.run();
    if (look.event) sendAnalyticsEvent(look.event);
  }

  // Spreading `false` adds no props, so the ordinary look leaves the field's variant and font at
  // their defaults.
  return (
    <FormScroll contentContainerStyle={styles.form}>
      {!look.isBare && <CommonImage source={getGroupPictures(segmentId).groupDetailsImg} style={styles.picture} />}
      <Heading role="heading" isCentered>
        {t(look.title)}
      </Heading>
      {!look.isBare && (
        <Body isCentered color={theme.textMuted}>
          {t('newGroup:newGroup.description')}
        </Body>
      )}
      <PendrixTextInput
        label={t(look.label)}
        value={store.newGroupName}
        onChangeText={store.setNewGroupName}
        onSubmitEditing={create}
        errorText={store.errorText}
        maxLength={look.maxLength}
        enterKeyHint="done"
        container={look.isBare ? styles.bareField : styles.field}
        {...(look.isBare && BARE_FIELD)}
        testID={look.testID}
      />
      <PendrixButton
        text={t(look.button)}
        isLoading={store.create.isRunning}
        onPress={create}
        style={look.isBare && styles.bareButton}
        testID="createGroup"
      />
    </FormScroll>
  );
});

/**
 * The automatic margins centre the bare button in the space left under the field. They need
 * `flexGrow` on the form, since without it the content is no taller than its children and there is
 * nothing to share out.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: 8, padding: 24 },
  picture: { alignSelf: 'center', width: 140, height: 140, marginBottom: 8 },
  field: { marginVertical: 16 },
  bareField: { alignSelf: 'center', width: '85%', marginTop: 48 },
  bareButton: { alignSelf: 'center', width: 244, height: 64, marginVertical: 'auto' },
});
