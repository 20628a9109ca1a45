/*
 * Serves the comments of a post, with their replies and likes. A route first resolves its target
 * with findComment or findPost, then works on the community's rows in memory and answers through
 * commentAnswer. Comments and replies share one flat array and differ only in parentId, which
 * write keeps to a single level of nesting and remove relies on. New text passes through readText,
 * is stored by write, and only then leads to notifications.
 */
import type { TipTapDoc } from '../../src/data/richText/records';
import { memberSummary } from '../answers/members';
import { commentAnswer } from '../answers/posts';
import { isStaff } from '../answers/spaces';
import { mentionedIds } from '../content/mentions';
import { attachmentsOf, richBody } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { forbidden, found, invalid } from '../server/refusal';
import { aboutComment, notify } from '../world/notify';
import type { CommentRow, PostRow } from '../world/types';
import { findPost } from './posts';

export function commentRoutes({ member: routes }: Api) {
  const ofPost = '/v1/community/:communityId/posts/:postId/comments';
  const ofComment = '/v1/community/:communityId/comments/:commentId';

  routes.get(ofPost, (call) => {
    const post = findPost(call);
    const top = call.community.comments.filter(
      ({ postId, parentId }) => postId === post.id && parentId === null,
    );
    // The newest first, while replies stand in the order of the conversation.
    return page(top.toReversed(), call.query, (comment) => commentAnswer(call, comment));
  });
  routes.get(`${ofPost}/:commentId`, (call) => commentAnswer(call, findComment(call)));
  routes.post(ofPost, (call) => commentAnswer(call, write(call, findPost(call), null)));
  routes.delete(`${ofPost}/:commentId`, (call) => remove(call, findComment(call)));

  routes.put(ofComment, (call) => {
    const comment = findComment(call);
    // Only the author may change the text. Staff get no exception here, unlike in remove.
    if (comment.memberId !== call.member.id) throw forbidden();
    const { plainText, richBody: rich } = readText(call);
    // The stored row is changed in place, so its id, likes and place in the conversation stay as
    // they are. An edit sends no notifications.
    return commentAnswer(call, Object.assign(comment, { plainText, richBody: rich }));
  });

  routes.get(`${ofComment}/replies`, (call) => {
    const { id } = findComment(call);
    const replies = call.community.comments.filter(({ parentId }) => parentId === id);
    return page(replies, call.query, (reply) => commentAnswer(call, reply));
  });
  routes.post(`${ofComment}/replies`, (call) => {
    const comment = findComment(call);
    // This path has no postId, so the comment's own is put into the params for findPost, as text
    // like a value from a path.
    const post = findPost({ ...call, params: { postId: String(comment.postId) } });
    return commentAnswer(call, write(call, post, comment));
  });
  // findComment looks only at commentId, so the reply's id takes its place. The params are
  // replaced as a whole, and without a postId the reply is matched by its id alone.
  routes.delete(`${ofComment}/replies/:replyId`, (call) =>
    remove(call, findComment({ ...call, params: { commentId: call.params.replyId! } })),
  );

  routes.get(`${ofComment}/user_likes`, (call) =>
    page(findComment(call).likerIds, call.query, (id) => memberSummary(call, id)),
  );
  routes.post(`${ofComment}/user_likes`, (call) => {
    const { likerIds } = findComment(call);
    // The check keeps a member in the list once, so liking twice changes nothing.
    if (!likerIds.includes(call.member.id)) likerIds.push(call.member.id);
  });
  routes.delete(`${ofComment}/user_likes`, (call) => {
    const comment = findComment(call);
    comment.likerIds = comment.likerIds.filter((id) => id !== call.member.id);
  });
}

/**
 * Ids are numbers and params are text, so they are compared as text. The post counts only when the
 * path names one: comment 7 of post 3 is not found below post 4, but the shorter path finds it by
 * 7 alone.
 */
const findComment = ({ community, params }: MemberCall) =>
  found(
    community.comments.find(
      ({ id, postId }) =>
        String(id) === params.commentId && (!params.postId || String(postId) === params.postId),
    ),
  );

type Written = { comment?: { tiptap_body?: { body?: TipTapDoc; attachments?: string[] } } };

/**
 * The fallback text that richBody derives doubles as the plain text. Without any text the call is
 * refused, unless attachments were sent. The document is returned too, because write looks for
 * mentions in it.
 */
function readText({ world, community, body }: MemberCall) {
  const { body: document, attachments } = (body as Written).comment?.tiptap_body ?? {};
  const rich =
    document && richBody(world, community, document, attachmentsOf(world, attachments ?? []));
  if (!rich?.kovalo_ios_fallback_text && !attachments?.length) {
    throw invalid("Comment can't be empty.");
  }
  return { document, richBody: rich, plainText: rich?.kovalo_ios_fallback_text ?? '' };
}

function write(call: MemberCall, post: PostRow, answered: CommentRow | null): CommentRow {
  const { world, community, member } = call;
  // The document is split off so that the spread below stores only richBody and plainText on the
  // row. Both refusals come before the push, so a refused comment leaves no trace.
  const { document, ...text } = readText(call);
  if (!post.allowsComments || post.commentsClosed) throw invalid('Comments are closed.');
  // For parentId, answering comment 5 gives 5, answering reply 12 below comment 5 also gives 5,
  // and a comment on the post itself gives null.
  const comment: CommentRow = {
    id: world.nextId(),
    postId: post.id,
    // An answer to a reply stands below the same comment as the reply.
    parentId: answered && (answered.parentId ?? answered.id),
    memberId: member.id,
    createdAt: new Date().toISOString(),
    likerIds: [],
    ...text,
  };
  community.comments.push(comment);

  const about = aboutComment(community, post, comment);
  const tell = (memberId: number, action: string, displayAction: string) =>
    notify(world, community, { ...about, memberId, actorId: member.id, action, displayAction });
  const mentioned = mentionedIds(document);
  for (const id of mentioned) tell(id, 'comment_mention', 'mentioned you in a comment on');
  const author = answered ? answered.memberId : post.memberId;
  // An author who is mentioned in the text has already been told and gets no second message. For
  // an answer this is the author of the very comment answered, even if that is a reply and the new
  // row hangs below its parent.
  if (!mentioned.includes(author)) {
    if (answered) tell(author, 'reply', 'replied to your comment on');
    else tell(author, 'comment', 'commented on');
  }
  return comment;
}

function remove({ community, member }: MemberCall, comment: CommentRow) {
  if (comment.memberId !== member.id && !isStaff(member)) throw forbidden();
  // Removing the direct children is enough, because write never nests deeper than one level.
  community.comments = community.comments.filter(
    ({ id, parentId }) => id !== comment.id && parentId !== comment.id,
  );
  return { success: true };
}
