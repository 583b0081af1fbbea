/*
 * Keeps what the winner types, checks it, and sends either the details or the refusal of the
 * prize. Both go through the answer runner to the same request, and only the presence of
 * winnerInfo tells them apart. A success closes the form. A failure leaves its message and the
 * details in the store, and also raises a toast if the form is no longer open.
 */
import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText, showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { validateEmail } from '@/core/validation/validateEmail';
import { validateAnyPhone } from '@/core/validation/validatePhoneNumber';
import { tidyDetails } from '@/features/coupons/delivery/fields/tidyDetails';
import { isOpen } from '@/navigation/actions';
import { closeScreen } from '@/navigation/closeScreen';
import { routes } from '@/navigation/routes';
import type { WinnerDetails, WinnerInfo } from '../contract';

/**
 * Street and city are left out so that setField cannot change one without the other;
 * onSelectStreet sets them as a pair.
 */
export type TypedField = Exclude<keyof WinnerInfo, 'street' | 'city'>;

interface Options {
  competitionId: number;
  winnerDetails?: WinnerDetails;
}

/**
 * Returns the text of the first check that fails, or null. It expects details that tidyDetails has
 * been through, because a name of a single space would count as filled in here.
 */
function findError(details: WinnerInfo): string | null {
  // A house has no apartments.
  const { apartment: _apartment, ...required } = details;
  if (!Object.values(required).every(Boolean)) return t('DeliveryForm:errorMessageRequired');
  if (!validateAnyPhone(details.phone)) return t('DeliveryForm:errorMessagePhone');
  return validateEmail(details.email) ? null : t('DeliveryForm:errorMessageEmail');
}

/** Where a winner wants their prize, or that they do not want it. */
export class UserDetailsFormStore {
  readonly details: WinnerInfo = {
    userName: '',
    street: '',
    city: '',
    houseNumber: '',
    apartment: '',
    phone: '',
    email: '',
  };
  errorMessage: string | null = null;
  isDeclineAsked = false;
  readonly competitionId: number;
  /**
   * Set at the start of each run for the failure handler, which is given the error but not the
   * details that were sent.
   */
  private isDeclining = false;

  readonly answer = new OneAtATime(
    'UserDetailsFormStore-updateCompetitionWinnerFlow',
    (winnerInfo?: WinnerInfo) => this.updateCompetitionWinnerFlow(winnerInfo),
    (error) => {
      this.errorMessage = findFailureText(error, 'Common:failed.noAnswer') ?? t('CorvenaOrg:rewardForm.failed');
      // An open form shows errorMessage above its buttons, so a toast would only say it twice.
      if (isOpen(routes.USER_DETAILS_FORM)) return;
      // The next load of the home leads whoever has left back to the form, unless their prize was declined after all.
      if (this.isDeclining) showFailureToast(error, 'CorvenaOrg:rewardForm.failed');
      else showToast(t('CorvenaOrg:winnerPopup.kept'), 'error', true);
    },
  );

  constructor({ competitionId, winnerDetails }: Options) {
    this.competitionId = competitionId;
    // A missing detail becomes an empty string, which the inputs can show and findError can catch.
    // The loop runs before makeAutoObservable, so these are plain writes that need no action.
    for (const field of ['userName', 'email', 'phone'] as const) this.details[field] = winnerDetails?.[field] ?? '';
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setField(field: TypedField, value: string) {
    this.details[field] = value;
    // The message follows only the field typed last: clearing the phone shows it, and typing an
    // apartment afterwards hides it while the phone is still empty. That is why sending checks all
    // the details again.
    this.errorMessage = value ? null : t('DeliveryForm:errorMessageRequired');
  }

  onSelectStreet(place?: Pick<WinnerInfo, 'street' | 'city'>) {
    // Copies the two fields by name, so that anything else a place carries stays out of the
    // details.
    if (place) Object.assign(this.details, { street: place.street, city: place.city });
    this.errorMessage = place ? null : t('DeliveryForm:errorMessageRequired');
  }

  async onSendButtonPress() {
    // The same tidied details are checked and sent, so what passes findError is exactly what goes
    // out.
    const details = tidyDetails(this.details);
    this.errorMessage = findError(details);
    if (!this.errorMessage) await this.answer.run(details);
  }

  setIsDeclineAsked(isAsked: boolean) {
    this.isDeclineAsked = isAsked;
  }

  async onDeclineButtonPress() {
    // The question closes before the request starts, so that a failure can be read on the form
    // behind it.
    this.isDeclineAsked = false;
    await this.answer.run();
  }

  private async updateCompetitionWinnerFlow(winnerInfo?: WinnerInfo) {
    const { competitionId } = this;
    this.isDeclining = !winnerInfo;
    // A refusal has to throw before the toast and the closing below. It then ends in the failure
    // handler, and the form stays open with its details for another try.
    throwIfRefused(await httpCall('screens/homeCorvenaOrg/updateCompetitionWinnerFlow', { competitionId, winnerInfo }));
    if (winnerInfo) showToast(t('CorvenaOrg:rewardForm.sent'), 'success');
    closeScreen(routes.USER_DETAILS_FORM);
  }
}

export const [UserDetailsFormStoreProvider, useUserDetailsFormStore] = createStoreContext(
  (_rootStore, options: Options) => new UserDetailsFormStore(options),
);
