import { findRootStore } from '@/core/rootStore';
import { getBaseUrl } from './baseUrl';
import type { AnswerOf, FunctionName, ParamsOf } from './functions';
import { getAuthorizationHeader, getCommonHeaders } from './headers';
import { httpClient } from './httpClient';
import { noteServerTime } from './serverTime';
import { settleAnswer } from './settleAnswer';

type Arguments<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** Calls a server function. Rejects with the HTTP client's error; it never retries, logs or shows anything. */
export async function httpCall<Name extends FunctionName>(
  name: Name,
  ...[params]: Arguments<ParamsOf<Name>>
): Promise<AnswerOf<Name>> {
  const headers = { ...getCommonHeaders(), ...getAuthorizationHeader() };
  const call = httpClient
    .post<AnswerOf<Name>>(getBaseUrl() + name, params ?? {}, { headers })
    .then(({ data, headers: { date } }) => {
      noteServerTime(date);
      return settleAnswer(data);
    });
  return findRootStore()?.changes.count(name, call) ?? call;
}
