import { makeAutoObservable } from 'mobx';
import { OneAtATime } from '@/core/state/OneAtATime';
import { wait } from '@/core/time';
import type { StepsConversion } from '@/features/steps/swipe/StepsConversion';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { expectSecondTap } from '@/navigation/secondTap';
import type { HomeTourParams } from '../contract';
import { reportTourProgress } from './reportTourProgress';
import { STEP_ONE, STEP_TWO, TOUR_STEPS, type TourStep } from './steps';

const COINS_SHOWN_MS = 1000;

/** The guided tour of a self-service organisation's home: an intro screen and six steps. The server keeps the progress. */
export class HomeTour {
  homeTourParams: HomeTourParams | undefined = undefined;
  /** From the intro screen to the last step. */
  isOnSelfServiceTour = false;
  isTourFinished = false;
  tourCurrentStep: TourStep | undefined = undefined;
  private isHomeInView = true;
  private hasBegun = false;
  /** The button of the step on show. */
  readonly next = new OneAtATime('homeTour-next', () => this.finishStep());

  constructor(private readonly conversion: StepsConversion) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get canConvert(): boolean {
    return this.conversion.stepsAvailableToConvert > 0 && !this.conversion.isTouchedConvert;
  }

  /** Takes the parameters of a load, and starts the tour if it is due. One that was left half-way goes on from there. */
  offer(params: HomeTourParams | undefined): void {
    this.homeTourParams = params;
    if (!params?.isShowHomeTour || this.isOnSelfServiceTour || this.isTourFinished) return;

    this.isOnSelfServiceTour = true;
    this.begin();
  }

  /** A tour that fell due while the user was elsewhere begins on their return. */
  setIsHomeInView(isInView: boolean): void {
    this.isHomeInView = isInView;
    this.begin();
  }

  private begin(): void {
    if (!this.isOnSelfServiceTour || !this.isHomeInView || this.hasBegun) return;
    this.hasBegun = true;
    const { lastFlowStepSeen, isFeaturesOnlyPlan } = this.homeTourParams ?? {};
    const lastSeen = TOUR_STEPS.find((step) => step === lastFlowStepSeen);
    if (lastSeen) return this.startAt(lastSeen);
    navigate(routes.ONBOARDING_SELF_SERVICE, { isFeaturesOnlyPlan, onGoBack: () => this.startAt(STEP_ONE) });
  }

  private startAt(step: TourStep): void {
    navigate(routes.HOME);
    this.tourCurrentStep = step;
  }

  private async finishStep(): Promise<void> {
    const current = this.tourCurrentStep;
    if (current === undefined) return;
    // The tour cannot be skipped, so it also goes on without steps and after a failed deposit.
    if (current === STEP_TWO && this.canConvert) await this.convert();

    const step = TOUR_STEPS.find((candidate) => candidate > current);
    reportTourProgress(step ? { step } : { isTourFinished: true });
    expectSecondTap();
    this.tourCurrentStep = step;
    if (step) return;
    this.isOnSelfServiceTour = false;
    this.isTourFinished = true;
  }

  /** The tour's first conversion shows a whole coin, however few its steps. */
  private async convert(): Promise<void> {
    const hasEarned = await this.conversion.convert(this.homeTourParams?.isConvertedStepsOnboarding ? 0 : 1);
    if (hasEarned) await wait(COINS_SHOWN_MS);
  }
}
