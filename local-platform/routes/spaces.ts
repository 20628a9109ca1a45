import { canView, spaceAnswer } from '../answers/spaces';
import type { Api } from '../server/api';
import { found } from '../server/refusal';
import type { CommunityState } from '../world/types';

/** Under /v1/ a space is named by its id or its slug. */
export const findSpace = (community: CommunityState, idOrSlug: string | undefined) =>
  found(community.spaces.find(({ id, slug }) => String(id) === idOrSlug || slug === idOrSlug));

export function spaceRoutes({ member: routes }: Api) {
  routes.get('/v3/community/:communityId/spaces', ({ community, member }) =>
    community.spaces
      .filter((space) => canView(space, member) || space.show_lock_icon_for_non_members)
      .map((space) => spaceAnswer(community, space, member)),
  );

  routes.get('/v1/community/:communityId/spaces/:spaceId', ({ community, member, params }) =>
    spaceAnswer(community, findSpace(community, params.spaceId), member),
  );
}
