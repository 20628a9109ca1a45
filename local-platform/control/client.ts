import http from 'node:http';

import type { SeedName } from '../world/types';
import type { Control } from './types';

type WorldOptions = {
  port: number;
  /** Two clients with the same name share a world. */
  name?: string;
  seed?: SeedName;
  branded?: boolean;
  /** Answers as loosely as a platform may. */
  loose?: boolean;
};

type RequestOptions = { method?: string; headers?: Record<string, string>; body?: object };

export type Response = {
  status: number;
  headers: http.IncomingHttpHeaders;
  text: string;
  content: Buffer;
};

/** A world of a test's own, with the control over it. */
export function createWorldClient({ port, name, seed, branded, loose }: WorldOptions) {
  const own = name ?? Math.random().toString(36).slice(2, 10);
  const label = [seed, branded && 'branded', loose && 'loose', own].filter(Boolean).join('-');
  const host = `${label}.localhost:${port}`;

  /** Node may not resolve "any.localhost" as browsers do, so only the header names the world. */
  const request = (path: string, { method = 'GET', headers, body }: RequestOptions = {}) =>
    new Promise<Response>((resolve, reject) => {
      const options = {
        method,
        port,
        path,
        headers: { host, 'Content-Type': 'application/json', ...headers },
      };
      const sent = http.request(options, (response) => {
        const chunks: Buffer[] = [];
        response.on('data', (chunk: Buffer) => chunks.push(chunk));
        response.on('end', () => {
          const content = Buffer.concat(chunks);
          const { statusCode: status = 0, headers } = response;
          resolve({ status, headers, content, text: content.toString() });
        });
      });
      sent.on('error', reject);
      sent.end(body && JSON.stringify(body));
    });

  const answerOf = async (path: string, options: RequestOptions): Promise<unknown> => {
    const { status, headers, text } = await request(path, options);
    if (status >= 400) throw new Error(`${options.method} ${path}: ${status} ${text}`);
    return headers['content-type']?.includes('json') ? JSON.parse(text) : text;
  };

  const control = async <Name extends keyof Control>(route: Name, body: Control[Name]['input']) =>
    (await answerOf(`/control/${route}`, { method: 'POST', body })) as Control[Name]['answer'];

  return {
    host,
    /** Where a browser opens the app of this world. */
    origin: `http://${host}`,
    request,
    control,
    /** A request of the REST API by a member, such as somebody else's like or message. */
    async as<Answer>(email: string, method: string, path: string, body?: object) {
      const { token } = await control('sign-in', { email });
      const headers = { Authorization: `Token ${token}` };
      return (await answerOf(`/api/mobile${path}`, { method, headers, body })) as Answer;
    },
  };
}

export type WorldClient = ReturnType<typeof createWorldClient>;
