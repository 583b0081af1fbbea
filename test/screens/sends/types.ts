import type { FunctionName } from '@/core/server/functions';
import type { ParamsOf } from '@/navigation/params';
import type { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import type { Member } from '@devserver/people/members';
import type { RunningApp } from '../runningApp';
import type { Given, RouteKey } from '../visits/types';

/** A control by its `testID`, a button by its spoken name, or a field or row by its label or text. */
export type Control = string | { name: string | RegExp } | { label: string } | { text: string };

/** A tap on a control, or a text typed into a field. */
export type Step = Control | [field: Control, text: string];

/** The screen, opened as its visit opens it unless it is given other parameters here. */
type Origin = { [Key in RouteKey]: { on: Key; params?: Given<ParamsOf<(typeof routes)[Key]>> } }[RouteKey];

/** A button that spends, pays or sends. */
export type Send = Origin & {
  calls: FunctionName;
  edition: Edition;
  /** For a screen whose visit is made signed out. */
  user?: 'demo';
  /** Changes the server's data before the app starts. */
  prepare?(member: Member, server: Backend): unknown;
  /** What the user does before the button. A function stands for what no tap does, such as raising a popup. */
  steps?: (Step | ((app: RunningApp) => unknown))[];
  /** Or the field that sends once it is full. */
  button: Step;
  /** The user is signed out whatever the server answers. */
  endsSession?: true;
  /** After a refusal the app asks for the balance, and a refusal of these tests comes when the server has done the work. */
  asksAgain?: true;
  /** It is sent once more when its answer is lost, which does no harm. */
  isRepeated?: true;
};
