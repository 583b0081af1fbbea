/*
 * Carries the BMI calculator's form from prefill to recorded entry. Mounting loads the stored
 * measurements into the inputs as text. Submitting validates them, sends the numbers with the
 * computed BMI and takes over the returned balance; then it opens the results, or, for a user who
 * has moved to another screen, tells of a bonus in a toast. Failed validation and failed requests
 * share one error text, which an edit clears.
 */
import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import type { Gender } from '@/core/user/gender';
import { takeBalance } from '@/core/user/refreshBalance';
import { readNumber } from '@/core/validation/measurementLimits';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { type BmiInputs, calculateBMI, getExactBmi, validateInputs } from './bmiInputs';
import { describeBonus } from './describeBonus';

/** The BMI calculator's form. */
export class StorePhysicalStats {
  inputs: BmiInputs = { height: '', weight: '', gender: undefined, birthYear: '' };
  errorText: string | undefined = undefined;

  /** Only fills the form in, so the form works without it. */
  readonly load = new Load(
    'StorePhysicalStats-getScreenData',
    () => httpCall('screens/bmi/getData').then(extraOf),
    ({ height, weight, gender, birthYear }) => {
      // The fields hold text, so a missing figure becomes an empty field and not the word
      // "undefined". Gender may arrive as "1" and must become the number 1; a missing one stays
      // unset.
      this.inputs = {
        height: String(height ?? ''),
        weight: String(weight ?? ''),
        gender: gender && (Number(gender) as Gender),
        birthYear: String(birthYear ?? ''),
      };
    },
  );

  readonly submit = new OneAtATime(
    'StorePhysicalStats-submit',
    () => this.submitPhysicalStatsToServer(),
    (error) => {
      this.errorText = getFailureText(error, 'BMICalculator:inputScreen:failed');
      // Whoever has left does not see it under the fields.
      if (!this.isStillHere()) showToast(this.errorText, 'error', true);
    },
  );

  /**
   * Counts as present until a submission passes validation and puts the real check here.
   */
  private isStillHere = () => true;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'isStillHere'>(this, { rootStore: false, isStillHere: false }, { autoBind: true });
  }

  onMount() {
    return this.load.run();
  }

  change(changes: Partial<BmiInputs>) {
    Object.assign(this.inputs, changes);
    this.errorText = undefined;
  }

  private async submitPhysicalStatsToServer() {
    const { gender, birthYear } = this.inputs;
    this.errorText = validateInputs(this.inputs);
    // A missing gender already has its error text; testing it again narrows the type for the call
    // below.
    if (this.errorText || !gender) return;

    const [height, weight] = [readNumber(this.inputs.height), readNumber(this.inputs.weight)];
    const physicalStats = { weight, height, bmi: Number(calculateBMI(height, weight)) };
    // Taken before the request, because after the await another screen may be the current one.
    this.isStillHere = rememberScreen();
    const { coinsTotal, ...bonus } = extraOf(
      await httpCall('screens/bmi/updateBmiStats', { physicalStats, gender, birthYear: readNumber(birthYear) }),
    );
    takeBalance(this.rootStore, coinsTotal, Boolean(bonus.coins));
    // The results get the exact figure, the server the limited one: 190 cm and 50 kg give about
    // 13.85 here but 15.5 in the record.
    if (this.isStillHere()) return navigate(routes.BMI_RESULTS, { userBMI: getExactBmi(height, weight), ...bonus });
    const texts = describeBonus(bonus);
    if (texts) showToast(`${texts.reason}\n${texts.reward}`, 'success', true);
  }
}

export const [StorePhysicalStatsProvider, useStorePhysicalStats] = createStoreContext(
  (rootStore) => new StorePhysicalStats(rootStore),
);
