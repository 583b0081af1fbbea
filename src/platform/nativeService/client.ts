// On Android a login passes no permission screen, so connecting asks for the steps.
import { areStepsPermitted, hasStepSource, reportOldPlayServices, requestStepsPermission } from './steps';

let stepsQuestion: Promise<void> | undefined;

async function askForSteps(): Promise<void> {
  if (!(await areStepsPermitted())) await requestStepsPermission();
}

export async function connectClient(): Promise<void> {
  if (await hasStepSource()) await (stepsQuestion ??= askForSteps());
  await reportOldPlayServices();
}

/** A refusal counts as connected too, or the user would be asked without end. */
export const isClientConnected = () => stepsQuestion !== undefined;

/** A read that began while the question is on screen would find nothing. Its failure is the asker's to report. */
export const untilStepsAnswered = () => stepsQuestion?.catch(() => undefined);

export const disconnectClient = () => void (stepsQuestion = undefined);
