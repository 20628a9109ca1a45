import { t } from '@/i18n/translate';

export type BookmarksTab = 'posts' | 'comments' | 'events' | 'courses' | 'messages';

/** In Portuguese the sentences around the nouns agree with them. */
const genders = {
  posts: { many: 'female', one: 'female' },
  comments: { many: 'male', one: 'male' },
  events: { many: 'male', one: 'male' },
  // The tab of courses lists lessons.
  courses: { many: 'female', one: 'male' },
  messages: { many: 'female', one: 'female' },
} as const;

export function getEmptyTexts(tab: BookmarksTab) {
  const gender = genders[tab].many;
  const nouns = tab === 'courses' ? 'lessons' : tab;
  return {
    title: t(`bookmarks.emptyTitle.${gender}`, { tab: t(`bookmarks.emptyTitle.${tab}`) }),
    description: t(`bookmarks.noBookmarks.${gender}`, {
      tab: t(`bookmarks.${nouns}`, { count: 2 }, nouns),
    }),
  };
}

export const getDeletedText = (tab: BookmarksTab) =>
  t(`bookmarks.removedBookmark.${genders[tab].one}`, {
    type: t(`bookmarks.${tab}`, { count: 1 }, ''),
  });
