import { atom, useAtom } from 'jotai';
import { createContext, use } from 'react';

/** The filters that are typed; tags and spaces are picked. */
export const textFilterKeys = ['name', 'email', 'headline', 'bio', 'location'] as const;
export type TextFilterKey = (typeof textFilterKeys)[number];

/** Sent to the server as it stands. */
export type MemberDirectoryFilter =
  | { key: TextFilterKey; filter_type: 'contains'; value: string }
  /** A tag's id. */
  | { key: 'tags'; value: number }
  /** A space's slug. */
  | { key: 'spaces'; value: string };

export const createFilters = () => atom<MemberDirectoryFilter[]>([]);

/** What narrows the member directory of the community. */
export const memberDirectoryFiltersAtom = createFilters();

/** A list of members that opens above another one has filters of its own. */
export const MemberFiltersContext = createContext(memberDirectoryFiltersAtom);

export const useMemberFilters = () => useAtom(use(MemberFiltersContext));

type Change = (filters: MemberDirectoryFilter[]) => MemberDirectoryFilter[];

/** Puts new filters of a kind in the place of all that there were, at the end of the list. */
export const replaceFilters =
  (key: MemberDirectoryFilter['key'], filters: MemberDirectoryFilter[]): Change =>
  (list) =>
    list.some((filter) => filter.key === key) || filters.length > 0
      ? [...list.filter((filter) => filter.key !== key), ...filters]
      : list;

/** A cleared text stays in the list, empty. */
export const setTextFilter = (key: TextFilterKey, value: string) =>
  replaceFilters(key, [{ key, filter_type: 'contains', value }]);

export const getTextFilter = (filters: MemberDirectoryFilter[], key: TextFilterKey) =>
  String(filters.findLast((filter) => filter.key === key)?.value ?? '');
