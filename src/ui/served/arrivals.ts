import { observable } from 'mobx';

/** How the files of the content server fared in this run of the app, by address. What failed is not asked for again. */
const arrivals = observable.map<string, boolean>();

export const hasArrived = (address: string | undefined) => address !== undefined && arrivals.get(address) === true;
export const hasFailed = (address: string | undefined) => address !== undefined && arrivals.get(address) === false;

export function noteArrival(address: string, isThere: boolean): void {
  arrivals.set(address, isThere);
}
