/*
 * Draws the card at the head of the questionnaire: picture, name, phone if there is one, e-mail,
 * and a button that goes to the change-email route. It holds no state: the texts come from the
 * user record in the store, and being an observer it redraws when that record or the gender answer
 * changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Avatar } from '@/ui/cards/Avatar';
import { Card } from '@/ui/cards/Card';
import { useUserDefaultPic } from '@/ui/cards/useUserDefaultPic';
import { directionStyles } from '@/ui/text/direction';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { IconDisc } from '../../IconDisc';
import { useMerovaPersonalDetailsStore } from './MerovaPersonalDetailsStore';

/** Who the member is, with the pencil that opens the editor of these details. */
export const Header = observer(function Header() {
  // The fallback picture follows the gender in the form before it is saved: with 1 in the record
  // and 2 just chosen, it is picked for 2. The record's gender serves until the questionnaire has
  // loaded or while it is unanswered.
  const { user, answers } = useMerovaPersonalDetailsStore();
  return (
    <Card style={styles.card}>
      <Avatar
        name={user.name}
        uri={user.userImageUrl}
        fallback={useUserDefaultPic(answers.gender ?? user.gender)}
        size={64}
      />
      <View style={styles.texts}>
        <TitleMedMerova numberOfLines={1} textAlign="start" testID="merovaPersDetailsName">
          {user.name}
        </TitleMedMerova>
        {user.userPhone ? (
          <TextMedMerova numberOfLines={1} fontSize={13} testID="merovaPersDetailsPhone">
            {user.userPhone}
          </TextMedMerova>
        ) : null}
        <TextMedMerova
          numberOfLines={1}
          fontSize={13}
          alignSelf="flex-start"
          testID="merovaPersDetailsEmail"
          style={directionStyles.ltr}
        >
          {user.email}
        </TextMedMerova>
      </View>
      <PlatformTouchable
        aria-label={t('HomeMerova:Accessibility.personalDetailsScreen.pencillIcon.label')}
        testID="merovaPersonalDetailsPencilBtn"
        hitSlop={12}
        onPress={() => navigate(routes.CHANGE_EMAIL)}
      >
        <IconDisc name="pencil" />
      </PlatformTouchable>
    </Card>
  );
});

/**
 * The texts take the width left between picture and pencil, so a long name is cut to its one line
 * and does not push the pencil out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
