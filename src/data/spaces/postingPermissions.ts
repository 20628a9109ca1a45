/*
 * Decides where the member can post, from the kind of post a space takes, its switch for posting
 * and the membership. One factory makes the rules, and the filters apply them to lists, keeping
 * their order.
 */
import type { Space } from './records';

type PostingRights = Pick<Space, 'post_type' | 'is_post_disabled' | 'is_member'>;

/** Nobody, administrators included, posts in a space without being its member. */
const canPostOfType = (types: string[]) => (space: PostingRights) =>
  types.includes(space.post_type ?? '') && !space.is_post_disabled && Boolean(space.is_member);

/**
 * A missing `post_type` becomes an empty string, which is in none of these lists, so such a space
 * takes no posts.
 */
export const canPostOn = canPostOfType(['basic', 'image']);
export const canPostOnBasicSpace = canPostOfType(['basic']);
export const canPostOnImageSpace = canPostOfType(['image']);

export const getSpacesUserCanPost = (spaces: Space[]) => spaces.filter(canPostOn);
export const getSpacesUserCanPostBasicPost = (spaces: Space[]) =>
  spaces.filter(canPostOnBasicSpace);
export const getSpacesUserCanPostImagePost = (spaces: Space[]) =>
  spaces.filter(canPostOnImageSpace);
