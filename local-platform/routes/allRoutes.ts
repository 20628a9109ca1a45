import type { Api } from '../server/api';
import { sessionRoutes } from './session';
import { spaceRoutes } from './spaces';

export function allRoutes(api: Api) {
  sessionRoutes(api);
  spaceRoutes(api);
}
