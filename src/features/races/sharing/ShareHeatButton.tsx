/*
 * Offers the share button and the photo sheet it opens, both tied to one PictureSharing. A press
 * sets the store's flag, the observer renders again with the sheet visible, and a picked photo
 * leads on to the preview.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { t } from '@/core/i18n/t';
import { PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import type { HeatResult, OfRace } from '../contract';
import { RaceButton } from '../look/RaceButton';
import { PictureSharing } from './PictureSharing';

interface Props extends OfRace {
  result: HeatResult;
  /**
   * Goes into the analytics event alone and changes nothing on screen.
   */
  isFromSummaryScreen?: boolean;
}

/** Asks for a photo to share, and opens its preview. */
export const ShareHeatButton = observer(function ShareHeatButton({
  raceId,
  result,
  isFromSummaryScreen = false,
}: Props) {
  // The lazy initialiser creates one store for the life of the mounted button. A store built on
  // each render would forget that the sheet is open.
  const [sharing] = useState(() => new PictureSharing());
  const text = result.isSuccessfullyFinishedRace ? 'shareAchievement' : 'shareWithFriends';
  return (
    <>
      <RaceButton
        testID="shareHeat"
        iconName="camera"
        text={t(`Halvren:Race:summary.navigationButton.${text}`)}
        onPress={() => sharing.openPicker(result, { raceId, isFromSummaryScreen })}
      />
      <PhotoChooserSheet
        isRace
        isVisible={sharing.isShowImagePickerModal}
        onClose={sharing.closePicker}
        onPicked={sharing.uploadPhoto}
      />
    </>
  );
});
