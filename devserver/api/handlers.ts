/*
 * Gathers the handlers of all features into one map by function name, in which `Backend` looks up
 * each call. The map is filled while the module loads: open handlers go in as they are, those for
 * members behind a check that the call has one.
 */
import type { FunctionName } from '@/core/server/functions';
import * as featuresByName from '../features/all';
import { type Feature, HttpFailure, type OpenCall } from './feature';

type AnyFeature = (typeof featuresByName)[keyof typeof featuresByName];
type NamesOf<Each> = Each extends Feature<infer Open, infer SignedIn> ? Open | SignedIn : never;
type None<Names extends never> = Names;

/**
 * Fails the type check, naming the function, while a declared server function has no handler.
 * @public
 */
export type FunctionsWithoutHandler = None<Exclude<FunctionName, NamesOf<AnyFeature>>>;

export type AnyHandler = (params: never, call: OpenCall) => unknown;

export const features: Feature<never, never>[] = Object.values(featuresByName);

function requireMember(handler: AnyHandler): AnyHandler {
  return (params, call) => {
    const { member } = call;
    if (!member) throw new HttpFailure(401, 'The token is missing or unknown.');
    // Every feature settles, not just the one called, so the handler also sees what has fallen due
    // elsewhere. Open handlers run without this.
    for (const { settle } of features) settle?.({ ...call, member });
    return handler(params, call);
  };
}

export const handlers = new Map<string, AnyHandler>();

function add(name: string, handler: AnyHandler): void {
  // `Map.set` would silently replace the first handler, so a duplicate name stops the loading
  // instead.
  if (handlers.has(name)) throw new Error(`"${name}" has two handlers`);
  handlers.set(name, handler);
}

for (const { open = {}, signedIn = {} } of features) {
  for (const [name, handler] of Object.entries<AnyHandler>(open)) add(name, handler);
  for (const [name, handler] of Object.entries<AnyHandler>(signedIn)) add(name, requireMember(handler));
}
