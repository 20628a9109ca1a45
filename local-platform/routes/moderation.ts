/*
 * Takes in reports about posts and comments and lets staff decide on them. A report stays open
 * until a decision, and resolve then closes all open reports of the same content at once.
 * Approving ends there and leaves the content in place, while rejecting goes on to remove it.
 */
import { memberSummary } from '../answers/members';
import { isStaff } from '../answers/spaces';
import type { Api, MemberCall } from '../server/api';
import { forbidden, found } from '../server/refusal';

export function moderationRoutes({ member: routes }: Api) {
  routes.post('/v1/community/:communityId/flagged_contents', (call) => {
    const report = call.body.flagged_content as Record<string, string | number>;
    const contentId = Number(report.flagged_contentable_id);
    // Anything that isn't a 'Post' is taken for a comment. Exactly one of the two ids is set and
    // the other is null, which the routes below depend on.
    const isPost = report.flagged_contentable_type === 'Post';
    call.community.reports.push({
      id: call.world.nextId(),
      memberId: call.member.id,
      postId: isPost ? contentId : null,
      commentId: isPost ? null : contentId,
      reason: String(report.reported_reason_type),
      text: String(report.reported_reason_body),
      createdAt: new Date().toISOString(),
      isResolved: false,
    });
    return { success: true };
  });

  const path = '/v3/community/:communityId/flagged_contents';
  routes.get(path, (call) => {
    if (!isStaff(call.member)) throw forbidden();
    const { post_id: postId, comment_id: commentId } = call.query;
    // A comment_id in the query takes precedence over a post_id. The ids are compared as text, and
    // the null of the other kind becomes 'null', which matches no numeric id.
    const reports = call.community.reports.filter(
      (one) =>
        !one.isResolved &&
        (commentId ? String(one.commentId) === commentId : String(one.postId) === postId),
    );
    return {
      records: reports.map((one) => ({
        id: one.id,
        reported_at: one.createdAt,
        reported_reason_type: one.reason,
        reported_reason_body: one.text,
        reporter: memberSummary(call, one.memberId),
      })),
    };
  });

  /** One decision settles all reports of the same content. */
  const resolve = ({ community, member, params }: MemberCall) => {
    if (!isStaff(member)) throw forbidden();
    // A settled report is no longer found, so a second decision on it is refused.
    const { postId, commentId } = found(
      community.reports.find((one) => !one.isResolved && String(one.id) === params.reportId),
    );
    for (const one of community.reports) {
      // Both ids are compared, so a post and a comment that share a number are not mixed up: post
      // 5 is the pair 5 and null, comment 5 is null and 5.
      if (one.postId === postId && one.commentId === commentId) one.isResolved = true;
    }
    return { postId, commentId };
  };
  routes.patch(`${path}/:reportId/approve`, (call) => {
    resolve(call);
  });
  routes.patch(`${path}/:reportId/reject`, (call) => {
    const { postId, commentId } = resolve(call);
    const { community } = call;
    // For a reported comment postId is null, which equals no post's id, so all posts stay.
    community.posts = community.posts.filter(({ id }) => id !== postId);
    // Replies go together with their comment. The test for null matters when a post was reported:
    // comments at the top have null as parentId too, and would all be removed without it.
    community.comments = community.comments.filter(
      ({ id, parentId }) => id !== commentId && (commentId === null || parentId !== commentId),
    );
  });
}
