import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { GENDER_DOESNT_IDENTIFY, GENDER_FEMALE, GENDER_MALE, type Gender } from '@/core/user/gender';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { getUserDefaultPic } from '@/ui/cards/defaultPictures';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMed } from '@/ui/text/texts';

const OPTIONS = [
  {
    gender: GENDER_FEMALE,
    text: 'RegisterCorvenaOrgStep7:genderOption1',
    testID: 'genderFemaleCorvena',
    picture: 'womanAvatar',
    chosenPicture: 'womanAvatarChosen',
  },
  {
    gender: GENDER_MALE,
    text: 'RegisterCorvenaOrgStep7:genderOption2',
    testID: 'genderMaleCorvena',
    picture: 'manAvatar',
    chosenPicture: 'manAvatarChosen',
  },
  {
    gender: GENDER_DOESNT_IDENTIFY,
    text: 'RegisterCorvenaOrgStep7:genderOption3',
    testID: 'genderOtherCorvena',
    picture: 'otherAvatar',
    chosenPicture: 'otherAvatarChosen',
  },
] as const;

const SIZE = 64;
const CHOSEN_SIZE = 82;

interface Props {
  value: Gender | undefined;
  onChange: (gender: Gender) => void;
  /** The ring of the chosen one. */
  color?: string;
}

/** Three avatars, the chosen one larger and ringed. */
export function GenderOptions({ value, onChange, color = theme.accent }: Props) {
  return (
    <View role="radiogroup" aria-label={t('RegisterCorvenaOrgStep7:genderTitle')} style={styles.row}>
      {OPTIONS.map(({ gender, text, testID, picture, chosenPicture }) => {
        const isChosen = gender === value;
        const size = isChosen ? CHOSEN_SIZE : SIZE;
        return (
          <PlatformTouchable
            key={gender}
            role="radio"
            aria-checked={isChosen}
            testID={testID}
            style={styles.item}
            onPress={() => onChange(gender)}
          >
            <View style={styles.place}>
              <View
                style={[styles.disc, { width: size, height: size }, isChosen && { borderWidth: 3, borderColor: color }]}
              >
                <ServedPicture
                  name={isChosen ? chosenPicture : picture}
                  standIn={getUserDefaultPic(gender)}
                  width={size}
                />
              </View>
            </View>
            <TextMed
              isCentered
              fontSize={14}
              color={isChosen ? theme.text : theme.textMuted}
              style={isChosen && styles.chosen}
            >
              {t(text)}
            </TextMed>
          </PlatformTouchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center', gap: 4 },
  place: { height: CHOSEN_SIZE, justifyContent: 'center' },
  disc: { borderRadius: CHOSEN_SIZE / 2, overflow: 'hidden', backgroundColor: theme.tint },
  chosen: { fontFamily: theme.fonts.bold },
});
