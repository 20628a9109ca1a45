import { isDevelopment } from '@/config/isDevelopment';
import { isTestEnvironment } from '@/config/isTestEnvironment';
import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { getDeviceLanguage } from '@/device/language/language';
import { t, type TextKey } from '@/i18n/translate';

import { isExpected, type IsAnswer } from './isAnswer';
import { parseAnswer } from './parseAnswer';
import { notePlatformTime } from './platformClock';
import { NotFoundError, RefusedError, UnauthenticatedError } from './RefusedError';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from './storage';
import { tellOutage } from './tellOutage';
import { isTokenOwnerKnown } from './tokenOwner';
import { LateError, UnansweredError } from './UnansweredError';
import { UnavailableError } from './UnavailableError';

/** A request that the network swallowed must not hold the screen behind it for ever. */
const TIME_LIMIT_MS = 30_000;

/** Refusals of the moment: too slow, too early, too many. The same request may pass later. */
const PASSING_REFUSALS = new Set([408, 425, 429]);

export type RequestHeaders = Record<string, string>;

export type RequestOptions = Omit<RequestInit, 'headers' | 'body'> & {
  /** JSON text. */
  body?: string;
  /** A complete header set; it replaces the usual one as a whole. */
  headers?: RequestHeaders;
  /**
   * The request fails without an alert while the platform is down: the caller says it, or the member
   * did not ask for anything.
   */
  isSilent?: boolean;
  /** Said when the platform gives no reason of its own. */
  failure?: TextKey;
};

export const defaultHeaders: RequestHeaders = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
  'X-App-Id': isDevelopment()
    ? buildSettings.platformApplicationId.toLowerCase()
    : applicationInfo.applicationId,
};

export async function getBaseConfig(authenticated = false): Promise<{ headers: RequestHeaders }> {
  if (!authenticated) return { headers: defaultHeaders };
  const token = await getStorageData<string>(AUTH_TOKEN_STORAGE_KEY);
  return {
    headers: {
      ...defaultHeaders,
      ...(token ? { Authorization: `Token ${token}` } : undefined),
      'APP-VERSION': applicationInfo.versionName ?? '',
      'APP-LANGUAGE': getDeviceLanguage(),
    },
  };
}

/**
 * Sends a request to the platform and gives the parsed answer. Fails with a message that can be
 * shown to the member, also when what arrives isn't what `isAnswer` tells.
 */
export async function fetchRequest<T>(
  url: string,
  {
    isSilent,
    failure = 'errors.requestFailed',
    isAnswer,
    ...options
  }: RequestOptions & { isAnswer?: IsAnswer<NoInfer<T>> } = {},
  authenticated = false,
): Promise<T> {
  // A request with a signal is a query, whose screen says by itself what is missing. Some are sent with
  // POST.
  const isQuery = Boolean(options.signal);
  const isChange = !isQuery && (options.method ?? 'GET') !== 'GET';
  if (isChange && authenticated && !options.headers && !isTokenOwnerKnown()) {
    throw new UnauthenticatedError(t('errors.requestFailed'));
  }
  const { headers } = await getBaseConfig(authenticated).catch((error: unknown) => {
    throw new Error(String(error));
  });
  const response = await send(url, { headers, ...options });
  if (response?.ok && isExpected(response.body, isChange, isAnswer)) {
    return (response.body ?? {}) as T;
  }
  if (isTestEnvironment()) return {} as T;
  if (response?.status === 503) {
    if (!isSilent) tellOutage({ isToldOnce: isQuery });
    throw new UnavailableError();
  }
  const message =
    response?.status === 404
      ? t('errors.notFound')
      : getServerMessage(response?.body) || t(failure);
  // Not the platform's own answer but a gateway's, which must not end a session or pass for a
  // deletion.
  if (!response || response.ok || response.body === undefined) {
    throw new UnansweredError(message, response?.status);
  }
  throw getRefusal(response.status, message) ?? new Error(message);
}

function getRefusal(status: number, message: string): RefusedError | undefined {
  if (status === 404) return new NotFoundError(message);
  if (status === 401) return new UnauthenticatedError(message);
  const isFinal = status >= 400 && status < 500 && !PASSING_REFUSALS.has(status);
  return isFinal ? new RefusedError(message) : undefined;
}

type Answer = { ok: boolean; status: number; body: unknown };

/** Undefined when no answer came because the network is down. */
async function send(url: string, options: RequestOptions): Promise<Answer | undefined> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    abort();
  }, TIME_LIMIT_MS);
  options.signal?.addEventListener('abort', abort);
  if (options.signal?.aborted) abort();
  try {
    const response = await fetch(url, { ...options, signal: controller.signal });
    notePlatformTime(response.headers?.get('Date'));
    const text = await response.text();
    return { status: response.status, ...parseBody(text, response.ok) };
  } catch {
    if (isLate) throw new LateError(t('errors.requestFailed'));
    return undefined;
  } finally {
    clearTimeout(timer);
    options.signal?.removeEventListener('abort', abort);
  }
}

/** A successful status isn't enough: a network may put a page of its own in place of the answer. */
function parseBody(text: string, ok: boolean): { ok: boolean; body: unknown } {
  if (/^\s*</.test(text)) return { ok: false, body: undefined };
  try {
    return { ok, body: parseAnswer(text, 'An answer') };
  } catch {
    // A refusal, and the answer to a change, may be a line of text or nothing.
    return { ok, body: ok ? undefined : {} };
  }
}

function getServerMessage(body: unknown): string | undefined {
  const message = (body as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}
