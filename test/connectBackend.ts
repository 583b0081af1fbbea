import { existsSync, readFileSync } from 'node:fs';
import { AxiosError, type AxiosResponse } from 'axios';
import { httpClient } from '@/core/server/httpClient';
import { Backend, type Reply } from '@devserver/api/Backend';

const isAnimation = (path: string) => /^content\/.*\.json$/.test(path);

function readContent(path: string): Reply {
  const file = path.replace('content/', 'devserver/content/files/');
  return existsSync(file) ? { status: 200, body: JSON.parse(readFileSync(file, 'utf8')) } : { status: 404, body: {} };
}

/** Puts a fresh development server behind the app's HTTP client, without a network. */
export function connectBackend(): Backend {
  const server = new Backend();
  httpClient.defaults.adapter = async (config) => {
    const { url = '', data } = config;
    const headers = Object.entries(config.headers.toJSON()).map(([name, value]) => [name.toLowerCase(), String(value)]);
    const name = url.replace(`${server.world.origin}/`, '').replace(/^api\//, '');
    const reply = isAnimation(name)
      ? readContent(name)
      : await server.receive(name, JSON.parse(data ?? '{}'), Object.fromEntries(headers));
    if (reply === 'drop') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

    const { status, body } = reply;
    const request = { responseURL: url };
    const response: AxiosResponse = { status, statusText: '', data: body, headers: {}, config, request };
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, request, response);
  };
  return server;
}
