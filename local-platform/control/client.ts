import type { SeedName } from '../world/types';
import type { Control } from './types';

type WorldOptions = {
  port: number;
  /** Two clients with the same name share a world. */
  name?: string;
  seed?: SeedName;
  branded?: boolean;
};

/**
 * A world of a test's own, with the control over it. Node may not resolve "any.localhost" as
 * browsers do, so requests go to localhost and name the world in their address.
 */
export function createWorldClient({ port, name, seed, branded }: WorldOptions) {
  const label = [seed, branded && 'branded', name ?? Math.random().toString(36).slice(2, 10)]
    .filter(Boolean)
    .join('-');
  const host = `${label}.localhost:${port}`;

  const call = async (path: string, init: RequestInit) => {
    const url = new URL(path, `http://localhost:${port}`);
    url.searchParams.set('world', host);
    const response = await fetch(url, init);
    const answer: unknown = await response.json();
    if (!response.ok) throw new Error(`${response.status} ${JSON.stringify(answer)}`);
    return answer;
  };

  const control = async <Name extends keyof Control>(route: Name, input: Control[Name]['input']) =>
    (await call(`/control/${route}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(input),
    })) as Control[Name]['answer'];

  return {
    host,
    /** Where a browser opens the app of this world. */
    origin: `http://${host}`,
    control,
    /** A request of the REST API by a member, such as somebody else's like or message. */
    async as<Answer>(email: string, method: string, path: string, body?: object) {
      const { token } = await control('sign-in', { email });
      return (await call(`/api/mobile${path}`, {
        method,
        headers: { 'Content-Type': 'application/json', Authorization: `Token ${token}` },
        body: body && JSON.stringify(body),
      })) as Answer;
    },
  };
}

export type WorldClient = ReturnType<typeof createWorldClient>;
