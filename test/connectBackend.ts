import { AxiosError, type AxiosResponse } from 'axios';
import { httpClient } from '@/core/server/httpClient';
import { Backend } from '@devserver/api/Backend';

/** Puts a fresh development server behind the app's HTTP client, without a network. */
export function connectBackend(): Backend {
  const server = new Backend();
  httpClient.defaults.adapter = async (config) => {
    const { url = '', data } = config;
    const headers = Object.entries(config.headers.toJSON()).map(([name, value]) => [name.toLowerCase(), String(value)]);
    const name = url.replace(`${server.world.origin}/`, '').replace(/^api\//, '');
    const reply = await server.receive(name, JSON.parse(data ?? '{}'), Object.fromEntries(headers));
    if (reply === 'drop') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

    const { status, body } = reply;
    const request = { responseURL: url };
    const answerHeaders = { date: server.world.now().toHTTP() };
    const response: AxiosResponse = { status, statusText: '', data: body, headers: answerHeaders, config, request };
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, request, response);
  };
  return server;
}
