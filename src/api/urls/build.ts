import BaseUrls from '@/config/baseUrls';
import { t } from '@/i18n/translate';

/** Absent while a screen is still loading; the query that needs the address is off until then. */
export type Id = number | string | null | undefined;

export type InCommunity = { communityId: Id };
export type Paged = InCommunity & { pageParam: number };
export type PagedFromFirst = InCommunity & { pageParam?: number };

type QueryValue = Id | boolean;
type Query = Record<string, QueryValue>;

const { apiUrl } = BaseUrls;

/** A text cut in the middle of an emoji ends in half a character, which can't be encoded. */
export const encode = (value: string) =>
  encodeURIComponent(value.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));

function encodeSegment(value: Id) {
  const segment = String(value);
  // Encoding leaves dots alone, and these two would lead to another route.
  if (segment === '.' || segment === '..') throw new Error(t('errors.notFound'));
  return encode(segment);
}

/** Tag of a route's path: every inserted value arrives at the server as one segment. */
export const route = (path: TemplateStringsArray, ...segments: Id[]) =>
  apiUrl + String.raw(path, ...segments.map(encodeSegment));

/** Writes `always` in its order, then those of `whenGiven` that are not empty, zero or false. */
export function withQuery(address: string, always: Query, whenGiven: Query = {}) {
  const given = Object.entries(whenGiven).filter(([, value]) => value);
  const pairs = [...Object.entries(always), ...given].map(
    ([name, value]) => `${name}=${encode(String(value ?? ''))}`,
  );
  return `${address}?${pairs.join('&')}`;
}
