import { chat } from './en/chat';
import { courses } from './en/courses';
import { events } from './en/events';
import { general } from './en/general';
import { home } from './en/home';
import { media } from './en/media';
import { members } from './en/members';
import { posts } from './en/posts';
import { search } from './en/search';
import { session } from './en/session';
import { spaces } from './en/spaces';

export const english = {
  ...general,
  ...session,
  ...home,
  ...spaces,
  ...posts,
  ...events,
  ...media,
  ...chat,
  ...courses,
  ...search,
  ...members,
};
