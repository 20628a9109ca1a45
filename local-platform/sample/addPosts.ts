/*
 * Writes sample posts, comments, galleries and events into a community. Each kind of post builds
 * its own fields and hands them to add, which gives the id and slug and stores the row; comments
 * go through one function of their own. The writer keeps its counters and used slugs for as long
 * as it lives, so one writer should serve the whole community. Rows are appended without regard to
 * time and need sorting later.
 */
import type { GalleryImage } from '../../src/data/posts/records';
import type {
  CommentRow,
  CommunityState,
  EventRow,
  Member,
  PostRow,
  SpaceRow,
} from '../world/types';
import type { Sampler } from './sampler';

export type SamplePost = {
  by: string;
  /**
   * Days and hours say how long ago the post was written.
   */
  days?: number;
  hours?: number;
  title: string;
  text: string;
  cover?: string;
  /**
   * Without a number, between 0 and 9 likes are drawn.
   */
  likes?: number;
  pinned?: boolean;
  topics?: string[];
  commentsClosed?: boolean;
  /** A body of the old editor, with the file or "@person" of each placeholder. */
  legacy?: string;
  legacyFiles?: string[];
  /** An HTML block below the text. */
  html?: string;
  comments?: SampleComment[];
  longThread?: boolean;
};

/**
 * Replies are plain pairs without replies of their own, so a discussion is at most two levels
 * deep.
 */
export type SampleComment = [by: string, text: string, replies?: [by: string, text: string][]];

/**
 * "What's new?" becomes "what-s-new-" and then "what-s-new". Runs are already joined to one
 * hyphen, so trimming one at each end is enough.
 */
const slugOf = (title: string) =>
  title
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** Adds posts with their comments to one community, in any order of time. */
export function createPostWriter(sampler: Sampler, community: CommunityState) {
  const { random, world, ago, write } = sampler;
  // Taken once, when the writer is made: members who are added or become active later don't write
  // or like here.
  const everybody = [...community.members.values()].filter(({ state }) => state === 'active');
  const ids = everybody.map(({ id }) => id);
  const slugs = new Set<string>();
  // In community 2 the first post is 200001 and the first comment 60001.
  let lastPostId = community.id * 100_000;
  // Below those of new comments, as on a real platform.
  let lastCommentId = community.id * 30_000;

  const add = (post: Omit<PostRow, 'id' | 'slug' | 'followerIds'>): PostRow => {
    const id = ++lastPostId;
    // A title without Latin letters or digits leaves nothing, so "post" stands in.
    const plainSlug = slugOf(post.displayTitle) || 'post';
    // Slugs must be unique within a space but may repeat in another, hence the space id in the
    // key. A second "welcome" in the same space with id 200007 becomes "welcome-200007".
    const slug = slugs.has(`${post.spaceId}/${plainSlug}`) ? `${plainSlug}-${id}` : plainSlug;
    slugs.add(`${post.spaceId}/${slug}`);
    // The author follows their own post from the start.
    const row = { ...post, id, slug, followerIds: new Set([post.memberId]) };
    community.posts.push(row);
    return row;
  };

  const comment = (
    post: PostRow,
    author: Member,
    text: string,
    createdAt: string,
    parent: CommentRow | null = null,
  ) => {
    const richBody = write(community, text);
    const row: CommentRow = {
      id: ++lastCommentId,
      postId: post.id,
      parentId: parent?.id ?? null,
      memberId: author.id,
      createdAt,
      richBody,
      plainText: richBody.kovalo_ios_fallback_text ?? '',
      likerIds: random.chance(0.4) ? random.some(ids, random.between(1, 6)) : [],
    };
    community.comments.push(row);
    return row;
  };

  /** A moment between the post and now, the later the further on the list. */
  const momentAfter = (post: PostRow, share: number) => {
    const start = Date.parse(post.createdAt);
    // For a post from 100 hours ago a share of 0.5 gives 50 hours ago. The cap at 0.98 keeps the
    // moment before now: a share of 1.2 gives 2 hours ago.
    return new Date(start + (world.now - start) * Math.min(0.98, share)).toISOString();
  };

  return {
    comment,
    momentAfter,
    /** A comment by anybody. */
    remark(post: PostRow, text: string, share: number) {
      comment(post, random.pick(everybody), text, momentAfter(post, share));
    },
    post(space: SpaceRow, sample: SamplePost): PostRow {
      const author = sampler.memberNamed(community, sample.by);
      // Needed for old posts too: their body comes from the legacy text, but the plain text is
      // still taken from this one.
      const richBody = write(community, sample.text);
      const post = add({
        spaceId: space.id,
        memberId: author.id,
        createdAt: ago({ days: sample.days, hours: sample.hours }),
        type: 'basic',
        name: sample.title,
        displayTitle: sample.title,
        plainText: richBody.kovalo_ios_fallback_text ?? '',
        ...(sample.legacy
          ? { legacyBody: sampler.legacyBody(community, sample.legacy, sample.legacyFiles ?? []) }
          : { richBody }),
        cover: sample.cover && sampler.media(sample.cover),
        topicIds: community.topics
          .filter(({ name }) => sample.topics?.includes(name))
          .map(({ id }) => id),
        customHtml: sample.html?.replaceAll('{web}', `http://${community.host}`),
        isPinned: sample.pinned,
        allowsLikes: true,
        allowsComments: true,
        commentsClosed: sample.commentsClosed,
        likerIds: random.some(ids, sample.likes ?? random.between(0, 9)),
      });
      const comments = sample.comments ?? [];
      comments.forEach(([by, text, replies = []], index) => {
        // Dividing by one more than the count leaves a gap after the last comment: three comments
        // fall at 0.25, 0.5 and 0.75 of the time since the post.
        const share = (index + 1) / (comments.length + 1);
        const top = comment(
          post,
          sampler.memberNamed(community, by),
          text,
          momentAfter(post, share),
        );
        replies.forEach(([replier, reply], place) => {
          // Each reply comes 0.02 later than the one before, so below a comment at 0.25 they stand
          // at 0.27 and 0.29.
          const moment = momentAfter(post, share + (place + 1) * 0.02);
          comment(post, sampler.memberNamed(community, replier), reply, moment, top);
        });
      });
      return post;
    },
    /** A short post by anybody. */
    chat(space: SpaceRow, title: string, text: string, createdAt: string): PostRow {
      const richBody = write(community, text);
      return add({
        spaceId: space.id,
        memberId: random.pick(ids),
        createdAt,
        type: 'basic',
        name: title,
        displayTitle: title,
        plainText: richBody.kovalo_ios_fallback_text ?? '',
        richBody,
        topicIds: [],
        allowsLikes: true,
        allowsComments: true,
        likerIds: random.some(ids, random.between(0, 14)),
      });
    },
    // The name stays empty, while the text serves as the display title and so also gives the slug.
    images(space: SpaceRow, author: Member, text: string, photos: string[], createdAt: string) {
      const richBody = write(community, text);
      return add({
        spaceId: space.id,
        memberId: author.id,
        createdAt,
        type: 'image',
        name: '',
        displayTitle: text,
        plainText: richBody.kovalo_ios_fallback_text ?? '',
        richBody,
        gallery: photos.map((photo, index) => galleryImage(sampler, photo, index)),
        topicIds: [],
        allowsLikes: true,
        allowsComments: true,
        likerIds: random.some(ids, random.between(4, 40)),
      });
    },
    event(
      space: SpaceRow,
      author: Member,
      sample: { title: string; text: string; cover?: string; days: number },
      event: Omit<EventRow, 'buyerIds'>,
    ) {
      const richBody = write(community, sample.text);
      return add({
        spaceId: space.id,
        memberId: author.id,
        createdAt: ago({ days: sample.days }),
        type: 'event',
        name: sample.title,
        displayTitle: sample.title,
        plainText: richBody.kovalo_ios_fallback_text ?? '',
        richBody,
        cover: sample.cover && sampler.media(sample.cover),
        topicIds: [],
        allowsLikes: true,
        allowsComments: true,
        likerIds: random.some(ids, random.between(0, 12)),
        event: { ...event, buyerIds: new Set(event.attendeeIds) },
      });
    },
  };
}

export type PostWriter = ReturnType<typeof createPostWriter>;

function galleryImage(sampler: Sampler, photo: string, index: number): GalleryImage {
  // The sample names a photo without folder and ending: "lake" is read from photos/lake.webp.
  const file = sampler.attach(`photos/${photo}.webp`);
  return {
    id: index + 1,
    url: file.url,
    filename: file.filename,
    width: file.metadata?.width ?? 0,
    height: file.metadata?.height ?? 0,
    signed_id: file.signed_id,
    image_variants: { thumbnail: file.image_variants?.thumbnail ?? undefined },
  };
}
