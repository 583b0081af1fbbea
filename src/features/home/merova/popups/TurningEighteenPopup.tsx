import balloon from 'fluentui-emoji/icons/flat/balloon.svg';
import birthdayCake from 'fluentui-emoji/icons/flat/birthday-cake.svg';
import { t } from '@/core/i18n/t';
import { CardStrong } from '@/features/health/cards/cardTexts';
import { PopupBackground } from '@/features/health/goals/PopupBackground';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova } from '@/ui/text/texts';
import type { PopupProps } from '../../popups/HomePopups';

/** Sends a user who has come of age to the questions that a minor is not asked. Only its button closes it. */
export function TurningEighteenPopup({ onClose }: PopupProps) {
  // No backdrop handler is given, in keeping with `isNotAllowdToCloseThePopUp`: the button is the
  // only control here that calls `onClose`.
  return (
    <SimpleModal
      isVisible
      isNotAllowdToCloseThePopUp
      backgroundImage={<PopupBackground />}
      mainImage={
        <ServedPicture
          isStandInSized
          name="turningEighteen"
          standIn={<Illustration pictures={[birthdayCake, balloon]} />}
        />
      }
      title={t('HomeMerova:TurningEighteenPopup.title')}
      description={<TextMedMerova isCentered>{t('HomeMerova:TurningEighteenPopup.description')}</TextMedMerova>}
      additionalTextLines={<CardStrong fontSize={16}>{t('HomeMerova:TurningEighteenPopup.questionsText')}</CardStrong>}
      okText={t('HomeMerova:TurningEighteenPopup.button')}
      testIdOkBtn="turningEighteenOk"
      onOkPress={() => {
        // The flag is lowered before navigating, so the popup is no longer raised when the user
        // comes back to the home. The parameter tells the registration step that it was opened
        // from here.
        onClose();
        navigate(routes.REGISTER_MEROVA_STEP_2, { isTurningEighteen: true });
      }}
    />
  );
}
