import type { Hono } from 'hono';
import type { AnswerOf, FunctionName, ParamsOf, ServerRefusal, ServerSuccess } from '@/core/server/functions';
import type { Edition, Settings } from '@/platform/settings/types';
import type { Language } from '../localized';
import type { Member } from '../people/members';
import type { World } from '../world';

/** What a handler knows of a call besides its parameters. */
export interface OpenCall {
  world: World;
  edition: Edition;
  language: Language;
  headers: Record<string, string | undefined>;
  member: Member | undefined;
}

export interface Call extends OpenCall {
  member: Member;
}

export type Handler<Name extends FunctionName, Context> = (
  params: ParamsOf<Name>,
  call: Context,
) => AnswerOf<Name> | Promise<AnswerOf<Name>>;

/** By the control that they fill. One without a sample is not shown. */
export interface ControlSamples {
  openLink?: string;
  /** The notification's own record, as JSON. */
  deliverPush?: string;
  showQrCode?: string;
}

export interface Feature<Open extends FunctionName, SignedIn extends FunctionName> {
  /** Functions that anyone may call. */
  open?: { [Name in Open]: Handler<Name, OpenCall> };
  /** Functions that answer 401 without a member's token. */
  signedIn?: { [Name in SignedIn]: Handler<Name, Call> };
  /** Does what has fallen due since the last call. Runs before each call of a member. */
  settle?(call: Call): void;
  /** Pages and services that stand in for a vendor, under `/vendors/`. */
  vendors?(routes: Hono, world: World): void;
  /** Addresses under `/api/` to which a vendor sends the browser back. */
  callbacks?(routes: Hono, world: World): void;
  /** The build settings that point the app at those stand-ins. */
  settings?(world: World): Partial<Settings>;
  /** Logins and codes that the launcher shows beside the phone, by label. Each works in that edition and language. */
  hints?(world: World, edition: Edition, language: Language): Record<string, string>;
  /** What the launcher's controls are filled with. */
  samples?(world: World, edition: Edition): ControlSamples;
}

export function defineFeature<Open extends FunctionName = never, SignedIn extends FunctionName = never>(
  feature: Feature<Open, SignedIn>,
): Feature<NoInfer<Open>, NoInfer<SignedIn>> {
  return feature;
}

export function succeed(): ServerSuccess<undefined>;
export function succeed<Extra>(extra: Extra): ServerSuccess<Extra>;
export function succeed(extra?: unknown) {
  return { isSuccess: true, extra };
}

export function refuse<const Code, Extra = never>(errorCode: Code, extra?: Extra): ServerRefusal<Code, NoInfer<Extra>> {
  return { isSuccess: false, errorCode, extra };
}

/** Thrown by a handler to answer with a failing status. The app shows `pendrixError` to the user as it stands. */
export class HttpFailure extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly pendrixError?: string,
  ) {
    super(message);
  }
}
