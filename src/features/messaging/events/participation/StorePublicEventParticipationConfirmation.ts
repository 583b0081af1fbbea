import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText } from '@/core/toast/showFailureToast';
import { refreshBalance, takeBalance } from '@/core/user/refreshBalance';
import { tidyCode } from '@/core/validation/tidyText';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { confirmParticipationErrorCodes as codes } from '../contract';

const ERROR_NAMES = [
  'NO_PARTICIPATION_IDENTIFIER',
  'USER_CANT_CONFIRM_EVENT',
  'USER_ALREADY_CONFIRM',
  'PARTICIPATION_IDENTIFIER_ALREADY_CONFIRM',
  'CONFIRM_AFTER_END_DATE',
  'PARTICIPATION_IDENTIFIER_NOT_VALID',
] as const;

function getErrorTextByCode(errorCode?: number): string {
  const name = ERROR_NAMES.find((candidate) => codes[candidate] === errorCode) ?? 'DEFAULT_ERROR';
  return t(`EventParticipationConfirmation.errorText.${name}`);
}

/** With these the server refuses a participation that it has confirmed, its answer having been lost. */
const ALREADY_CONFIRMED: number[] = [codes.USER_ALREADY_CONFIRM, codes.PARTICIPATION_IDENTIFIER_ALREADY_CONFIRM];

export class StorePublicEventParticipationConfirmation {
  participationIdentifier = '';
  errorText = '';
  isConfirmed = false;

  readonly load = new Load('StorePublicEventParticipationConfirmation-getData', () =>
    httpCall('screens/publicEventParticipationConfirmation/getData', { publicEventId: this.publicEventId }).then(
      extraOf,
    ),
  );

  readonly confirmParticipation = new OneAtATime(
    'StorePublicEventParticipationConfirmation-confirmParticipation',
    () => stayHere(() => this.send()),
    (error) => {
      if (this.rootStore.changes.mayBeDone(error)) this.unanswered = tidyCode(this.participationIdentifier);
      this.errorText =
        findFailureText(error, 'Common:failed.noAnswer') ?? t('EventParticipationConfirmation.errorText.DEFAULT_ERROR');
    },
  );

  /** The identifier whose confirmation got no answer. */
  private unanswered: string | undefined = undefined;

  constructor(
    private readonly rootStore: RootStore,
    private readonly publicEventId: number,
  ) {
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false }, { autoBind: true });
  }

  onMount() {
    void this.load.run();
  }

  setParticipationIdentifier(text: string) {
    this.participationIdentifier = text;
    this.errorText = '';
  }

  private showError(errorCode?: number) {
    this.errorText = getErrorTextByCode(errorCode);
  }

  private async send(): Promise<void> {
    const participationIdentifier = tidyCode(this.participationIdentifier);
    if (!participationIdentifier) return this.showError(codes.NO_PARTICIPATION_IDENTIFIER);
    this.errorText = '';
    const answer = await httpCall('screens/publicEventParticipationConfirmation/confirmParticipation', {
      publicEventId: this.publicEventId,
      participationIdentifier,
    });
    if (answer.isSuccess) {
      takeBalance(this.rootStore, answer.extra?.coinsTotal, true);
    } else {
      const isOwnConfirmation =
        participationIdentifier === this.unanswered && ALREADY_CONFIRMED.includes(answer.errorCode);
      if (!isOwnConfirmation) return this.showError(answer.errorCode);
      void refreshBalance(this.rootStore);
    }
    this.isConfirmed = true;
  }
}

export const [ParticipationStoreProvider, useParticipationStore] = createStoreContext(
  (rootStore, { publicEventId }: { publicEventId: number }) =>
    new StorePublicEventParticipationConfirmation(rootStore, publicEventId),
);
