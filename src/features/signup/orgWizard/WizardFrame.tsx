import type { PropsWithChildren, ReactNode } from 'react';
import { PendrixButton, type ButtonProps } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { ProgressBar } from './ProgressBar';
import { getWizardColor, isWithoutStep8PhoneAndBirthDate, type WizardParams } from './wizardParams';

interface Props extends PropsWithChildren {
  step: number;
  params?: WizardParams;
  /** The button that leads on, in the organisation's colour. */
  button?: ButtonProps;
  underButton?: ReactNode;
}

/** The page of a step. The steps that build the profile show their progress in place of the logo. */
export function WizardFrame({ step, params = {}, button, underButton, children }: Props) {
  const color = getWizardColor(params);
  const profileSteps = isWithoutStep8PhoneAndBirthDate(params) ? [7, 9] : [7, 8, 9];
  const progress = profileSteps.includes(step) ? (
    <ProgressBar count={profileSteps.length} index={profileSteps.indexOf(step)} color={color} />
  ) : undefined;

  return (
    <EntryFrame isBack top={progress} testID={`wizardStep${step}`}>
      {children}
      {button && <PendrixButton backgroundColor={color} {...button} />}
      {underButton}
    </EntryFrame>
  );
}
