import type { ReactNode } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { clearStorage, setStorageToken } from '@/api/storage';
import { AppContextProvider } from '@/app/AppContextProvider';
import { UserEngagementProvider } from '@/data/members/UserEngagementContext';

import type { Control, Received } from '../../local-platform/control/types';
import { createLocalPlatform } from '../../local-platform/startLocalPlatform';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/**
 * Signs a member in to a platform of the test's own, which then answers the app's requests. Draw
 * what is tested within `InApp`.
 */
export async function signInToPlatform(email = 'ana@kovalo.example') {
  const platform = createLocalPlatform({ seed: 'small' });
  const headers = { host: 'localhost' };

  const control = async <Name extends keyof Control>(
    name: Name,
    payload: Control[Name]['input'],
  ): Promise<Control[Name]['answer']> => {
    const answer = await platform.inject({
      method: 'POST',
      url: `/control/${name}`,
      headers,
      payload,
    });
    return answer.json();
  };

  let held = { method: '', path: '', release: Promise.resolve() };

  globalThis.fetch = (async (url: string, request: RequestInit = {}) => {
    const { method = 'GET', signal } = request as RequestInit & { method?: Method };
    const answer = platform.inject({
      method,
      url: url.replace(/^https?:\/\/[^/]+/, ''),
      headers: { ...(request.headers as Record<string, string>), ...headers },
      payload: request.body as string,
    });
    const { statusCode, body, headers: given } = await Promise.race([answer, aborted(signal)]);
    if (method === held.method && url.includes(held.path)) await held.release;
    return {
      ok: statusCode < 400,
      status: statusCode,
      headers: new Headers({ Date: String(given.date) }),
      text: async () => body,
    };
  }) as typeof fetch;

  await setStorageToken((await control('sign-in', { email })).token);
  return {
    control,
    /** Makes matching requests fail, until `control('recover', {})`. */
    fail: (fault: Control['fail']['input']) => control('fail', fault),
    /** Keeps the answers to matching requests back, until the test calls what this gives. */
    hold(method: Method, path: string) {
      let letGo = () => {};
      const release = new Promise<void>((resolve) => {
        letGo = resolve;
      });
      held = { method, path, release };
      return letGo;
    },
    /** What the app has asked for since the last call. */
    async takeRequests(): Promise<Received['requests']> {
      const { requests } = await control('received', {});
      await control('forget-received', {});
      return requests;
    },
  };
}

const aborted = (signal?: AbortSignal | null) =>
  new Promise<never>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('Aborted')));
  });

afterEach(async () => {
  // What is cached keeps a timer for minutes, and Jest open.
  queryClient.clear();
  // The app starts over when somebody else signs in.
  await clearStorage();
});

/** The app's own providers. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>
    <AppContextProvider>
      <UserEngagementProvider>{children}</UserEngagementProvider>
    </AppContextProvider>
  </QueryClientProviderWrapper>
);
