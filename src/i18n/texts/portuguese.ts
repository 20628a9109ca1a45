import { chat } from './pt/chat';
import { courses } from './pt/courses';
import { events } from './pt/events';
import { general } from './pt/general';
import { home } from './pt/home';
import { media } from './pt/media';
import { members } from './pt/members';
import { posts } from './pt/posts';
import { search } from './pt/search';
import { session } from './pt/session';
import { spaces } from './pt/spaces';

export const portuguese = {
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
