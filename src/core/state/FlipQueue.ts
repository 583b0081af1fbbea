import { hideErrorToast } from '@/core/toast/showToast';

/** Sends the flips of each switch or heart one after the other, so that the server ends with the last one. */
export class FlipQueue {
  /** By switch: the value that the server holds once the flips so far have been answered. */
  private readonly outcomes = new Map<string, Promise<boolean>>();

  /**
   * `tellServer` resolves to whether the server took the value, and never rejects. Calls `putBack` when the last flip
   * has left the server with another value than the switch.
   */
  async send(
    name: string,
    isOn: boolean,
    tellServer: () => Promise<boolean>,
    putBack: (isOn: boolean) => void,
  ): Promise<void> {
    hideErrorToast();
    const before = this.outcomes.get(name) ?? Promise.resolve(!isOn);
    const outcome = before.then(async (wasOn) => ((await tellServer()) ? isOn : wasOn));
    this.outcomes.set(name, outcome);

    const isOnAtServer = await outcome;
    if (this.outcomes.get(name) !== outcome) return;
    this.outcomes.delete(name);
    if (isOnAtServer !== isOn) putBack(isOnAtServer);
  }
}
