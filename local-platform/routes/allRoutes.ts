import type { Api } from '../server/api';
import { agentRoutes } from './agents';
import { bookmarkRoutes } from './bookmarks';
import { brandedRoutes } from './branded';
import { commentRoutes } from './comments';
import { courseRoutes } from './courses';
import { deviceRoutes } from './devices';
import { liveRoutes } from './live';
import { memberRoutes } from './members';
import { messageRoutes } from './messages';
import { moderationRoutes } from './moderation';
import { notificationRoutes } from './notifications';
import { pollRoutes } from './polls';
import { postRoutes } from './posts';
import { roomRoutes } from './rooms';
import { searchRoutes } from './search';
import { sessionRoutes } from './session';
import { spaceRoutes } from './spaces';
import { threadRoutes } from './threads';
import { uploadRoutes } from './uploads';

const areas = [
  sessionRoutes,
  brandedRoutes,
  deviceRoutes,
  spaceRoutes,
  postRoutes,
  commentRoutes,
  memberRoutes,
  notificationRoutes,
  roomRoutes,
  messageRoutes,
  threadRoutes,
  agentRoutes,
  courseRoutes,
  pollRoutes,
  searchRoutes,
  bookmarkRoutes,
  moderationRoutes,
  liveRoutes,
  uploadRoutes,
];

export function allRoutes(api: Api) {
  for (const addRoutes of areas) addRoutes(api);
}
