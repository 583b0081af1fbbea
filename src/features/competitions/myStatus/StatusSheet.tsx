import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { AvatarAndCameraIcon } from '@/ui/cards/AvatarAndCameraIcon';
import { useServedSource } from '@/ui/served/useServedSource';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Caption, Heading } from '@/ui/text/typography';
import { isGroupCompetition } from '../competitionTypes';
import { useCompetitionsStore } from '../live/StoreCompetitions';
import { useAvatar } from '../useAvatar';

interface Props extends PropsWithChildren {
  name: string;
  imageUrl: string | null | undefined;
  /** Opens the editor of the picture. */
  editPicture: () => void;
  testID: string;
}

/** The sheet behind the floating card: a competitor's picture across its top edge, their name, and their status. */
export const StatusSheet = observer(function StatusSheet({ name, imageUrl, editPicture, testID, children }: Props) {
  const { closeModals, competitionType, rootStore } = useCompetitionsStore();
  const { isAllowedToShowImageInCompetition, gender } = rootStore.userInfoStore;
  const ownPicture = useAvatar(competitionType, gender);
  const groupPicture = useServedSource('groupPhoto', ownPicture);

  return (
    <BottomSheet isVisible hasOwnScroll onClose={closeModals} testID={testID}>
      <PlatformTouchable
        testID="statusAvatar"
        aria-label={t('PersonalDetails:Accessibility.image')}
        disabled={!isAllowedToShowImageInCompetition}
        onPress={() => {
          editPicture();
          closeModals();
        }}
        style={styles.avatar}
      >
        <AvatarAndCameraIcon
          name={name}
          uri={imageUrl}
          fallback={isGroupCompetition(competitionType) ? groupPicture : ownPicture}
          size={104}
          style={styles.ring}
        />
      </PlatformTouchable>
      <Heading writtenAs="name" role="heading" isCentered numberOfLines={1} style={styles.name}>
        {name}
      </Heading>
      {children}
    </BottomSheet>
  );
});

/** A figure under its label, in a row of its kind. */
export function StatusFigure({ label, children }: PropsWithChildren<{ label: ReactNode }>) {
  return (
    <View style={styles.figure}>
      {typeof label === 'string' ? <Caption isCentered>{label}</Caption> : label}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center', marginTop: -98, marginBottom: 6 },
  // On a low screen the list below gives way.
  name: { flexShrink: 0 },
  ring: { borderWidth: 4, borderColor: theme.surface },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
});
