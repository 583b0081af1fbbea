/*
 * Asks the user to tick a health declaration before going on to pay for a running group. The tick
 * is local state and does one thing: it enables the button at the bottom. Pressing the button
 * passes on the params this screen was opened with, so the price and group id chosen earlier reach
 * the payment screen without being read here.
 */
import clipboard from 'fluentui-emoji/icons/flat/clipboard.svg';
import stethoscope from 'fluentui-emoji/icons/flat/stethoscope.svg';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getNow, isDate1AfterDate2 } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import {
  HALVREN_DARK_BLUE_2,
  HALVREN_RUNNING_GROUP_DARK_PURPLE,
  HALVREN_RUNNING_GROUP_LIGHT_PURPLE,
} from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Body, Caption, Heading } from '@/ui/text/typography';
import { TopBarWithChevron } from './TopBarWithChevron';

/**
 * The footnote under the checkbox is drawn as long as the current time is not after this date. The
 * comparison is made at each drawing, with no timer to remove the note from an open screen.
 */
const FOOTNOTE_LAST_DATE = '2021-04-18';

/** The health declaration that comes between choosing a running group and paying for it. */
export function ScreenRunningGroupPermissions({ params }: ScreenProps<'RUNNING_GROUP_PERMISSIONS'>) {
  // Starts unticked whenever the screen is mounted, so the declaration has to be made again on a
  // new visit. The checkbox reports the value it had before the press, hence the negation: the
  // first press reports false and sets true.
  const [isPermittedHealthDeclaration, setIsPermitted] = useState(false);
  return (
    <ScreenRoot>
      <TopBarWithChevron title={t('RunningGroup:topBar.title')} color={HALVREN_DARK_BLUE_2} />
      <ScrollView contentContainerStyle={styles.page}>
        <Illustration pictures={[clipboard, stethoscope, images.heart]} size={150} />
        <Heading role="heading" isCentered>
          {t('RunningGroupPermissions:title')}
        </Heading>
        <Body isCentered color={theme.textMuted}>
          {t('RunningGroupPermissions:description')}
        </Body>
        <Checkbox
          value={isPermittedHealthDeclaration}
          onPress={(wasChecked) => setIsPermitted(!wasChecked)}
          checkedColor={HALVREN_RUNNING_GROUP_DARK_PURPLE}
          borderColor={HALVREN_RUNNING_GROUP_DARK_PURPLE}
          style={styles.declaration}
          testID="healthDeclaration"
        >
          <Body style={styles.declarationText}>{t('RunningGroupPermissions:checkbox')}</Body>
        </Checkbox>
        {!isDate1AfterDate2(getNow(), FOOTNOTE_LAST_DATE) && (
          <Caption isCentered>{t('RunningGroupPermissions:footnote')}</Caption>
        )}
      </ScrollView>
      <PendrixButton
        text={t('RunningGroupPermissions:button')}
        backgroundColor={HALVREN_RUNNING_GROUP_LIGHT_PURPLE}
        disabled={!isPermittedHealthDeclaration}
        onPress={() => navigate(routes.PURCHASE_WITH_CREDIT_CARD, { ...params, isFromTrainingGroups: true })}
        style={styles.button}
        testID="continueToPayment"
      />
    </ScreenRoot>
  );
}

/**
 * The declaration's text takes the width left beside the box, so that a long sentence wraps
 * instead of running past the edge. The button has a margin of its own because it stands outside
 * the scrolled page and gets none of its padding.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 20 },
  declaration: { gap: 14, marginTop: 12, padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.tint },
  declarationText: { flex: 1 },
  button: { margin: 16 },
});
