// Connecting to Android's health store grants nothing, and a login there passes no permission screen: so this asks.
import { healthStore } from './healthStore';

let stepsQuestion: Promise<void> | undefined;

async function askForSteps(): Promise<void> {
  if (!(await healthStore.isPermitted('steps'))) await healthStore.requestPermission(['steps']);
}

export async function connectClient(): Promise<void> {
  if (await healthStore.connect()) await (stepsQuestion ??= askForSteps());
}

/** A refusal counts as connected too, or the user would be asked without end. */
export const isClientConnected = () => healthStore.isConnected() && stepsQuestion !== undefined;

/** A read that began while the question is on screen would find nothing. Its failure is the asker's to report. */
export const untilStepsAnswered = () => stepsQuestion?.catch(() => undefined);

export function disconnectClient(): void {
  stepsQuestion = undefined;
  healthStore.disconnect();
}
