/*
 * Builds the addresses of search requests within one community. Each function fills the id into a
 * path with `route` and hands its parameters to `withQuery`: the second argument holds those that
 * are written even when empty, the third those that drop out when undefined. Filters take another
 * way: `writeFilters` makes encoded text of them, and `getAdvancedSearchUrl` adds that text behind
 * the finished query.
 */
import { encode, route, withQuery, type Id, type InCommunity, type Paged } from './build';

export const searchUrl = ({
  communityId,
  searchText,
  page,
}: InCommunity & { searchText: string; page: number }) =>
  withQuery(route`/v3/communities/${communityId}/search`, {
    search_text: searchText,
    page,
    per_page: 20,
  });

/** The query text for `filters` of `getAdvancedSearchUrl`. */
export const writeFilters = (filters: readonly { type: string; value: number | string }[]) =>
  filters.map(({ type, value }) => `&filters[${type}]=${encode(String(value))}`).join('');

/**
 * Text in `filters` has to begin with `&`, since other parameters already stand before it. With
 * order latest and a filter a of 1, the address ends in `&order=latest&filters[a]=1`.
 */
export const getAdvancedSearchUrl = ({
  communityId,
  page,
  query,
  type,
  spaceId,
  mentionScope,
  order,
  filters = '',
}: InCommunity & {
  page: number;
  query: string;
  type: string;
  spaceId?: Id;
  mentionScope?: string;
  order?: string;
  /** Appended as it is, see `writeFilters`. */
  filters?: string;
}) =>
  withQuery(
    route`/v3/community/${communityId}/advanced_search`,
    { page, per_page: 20, query, type },
    { space_id: spaceId, mention_scope: mentionScope, order },
  ) + filters;

export const getAdvancedSearchCountUrl = ({
  communityId,
  query,
}: InCommunity & { query: string }) =>
  withQuery(route`/v3/community/${communityId}/advanced_search/count`, { query });

export const getEntityListUrl = ({ communityId, pageParam, query }: Paged & { query: string }) =>
  withQuery(route`/v3/community/${communityId}/advanced_search`, {
    type: 'entity_list',
    page: pageParam,
    per_page: 10,
    query,
  });

/**
 * An empty `spaceId` is still written, as `space_id=`.
 */
export const getMentionsGroupUrl = ({
  communityId,
  spaceId,
  query,
  shouldShowSpaceMentions,
}: InCommunity & { spaceId: Id; query: string; shouldShowSpaceMentions?: boolean }) =>
  withQuery(
    route`/v3/community/${communityId}/advanced_search`,
    { page: 1, per_page: 10, space_id: spaceId, query, type: 'mentions' },
    { mention_scope: shouldShowSpaceMentions && 'group_chat' },
  );
