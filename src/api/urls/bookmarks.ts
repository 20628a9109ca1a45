/*
 * Builds the addresses for listing a community's bookmarks page by page, creating one and deleting
 * one.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

/**
 * The type is part of the fixed query, so an empty one is sent as `bookmark_type=` and not left
 * out.
 */
export const getBookmarksUrl = ({
  communityId,
  pageParam,
  bookmarkType,
}: Paged & { bookmarkType: string }) =>
  withQuery(route`/v3/community/${communityId}/bookmarks`, {
    page: pageParam,
    per_page: 20,
    bookmark_type: bookmarkType,
  });

export const getCreateBookmarkUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/bookmarks`;

export const getDeleteBookmarkUrl = ({
  communityId,
  bookmarkId,
}: InCommunity & { bookmarkId: Id }) => route`/v3/community/${communityId}/bookmarks/${bookmarkId}`;
