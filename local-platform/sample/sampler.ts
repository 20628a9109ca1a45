/*
 * Fills a world with sample accounts and community members, and turns sample texts into the bodies
 * that posts carry. The functions share the world, one random sequence and a map of the people
 * made so far. People have to join a community before a text there can mention them, because
 * mentions are looked up among its members.
 */
import type { RichTextBody, TrixAttachment, TrixBody } from '../../src/data/richText/records';
import { richBody, sgidOf } from '../content/richBody';
import { memberFeatures } from '../world/membership';
import type { CommunityState, Member, World } from '../world/types';
import { readDocument, type Names } from './document';
import { sampleFile } from './files';
import { MAIL_DOMAIN, type SamplePerson } from './people';
import { createRandom } from './random';

/** What the sample communities are made with. */
export function createSampler(world: World) {
  // The fixed seed makes runs repeatable as long as the calls keep their order. Each join draws
  // once for the points, even if the caller overrides them, so an extra join shifts later draws.
  const random = createRandom(7);
  const media = (file: string) => `${world.origin}/media/${file}`;
  // One day, 2 hours and 30 minutes make (24 + 2) × 60 + 30 = 1590 minutes before the world's own
  // now, not the clock's.
  const ago = ({ days = 0, hours = 0, minutes = 0 }) =>
    new Date(world.now - ((days * 24 + hours) * 60 + minutes) * 60_000).toISOString();

  const people = new Map<string, World['people'][number]>();
  const person = ({ key, name }: SamplePerson) => {
    // Somebody who joins a second community keeps the same account, and so the same user id and
    // address.
    const known = people.get(key);
    if (known) return known;
    const id = world.people.length + 1;
    const created = {
      id,
      email: `${key}@${MAIL_DOMAIN}`,
      name,
      publicUid: `u${id.toString(36)}k9`,
    };
    world.people.push(created);
    people.set(key, created);
    return created;
  };

  const memberNamed = (community: CommunityState, key: string): Member => {
    // An unknown key leaves this undefined, no member matches, and the error below names the key.
    const userId = people.get(key)?.id;
    for (const member of community.members.values()) if (member.userId === userId) return member;
    throw new Error(`The sample has no "${key}" in ${community.name}.`);
  };

  const namesIn =
    (community: CommunityState): Names =>
    (kind, name) => {
      if (kind === 'member') return sgidOf(kind, memberNamed(community, name).id);
      if (kind === 'file') return sampleFile(world, name).signed_id;
      // Kinds other than these two have no rows. Like an unknown slug, they keep the given name:
      // "space-12" if found, else "space-intro".
      const rows = { space: community.spaces, post: community.posts }[kind];
      const id = rows?.find(({ slug }) => slug === name)?.id;
      return `${kind}-${id ?? name}`;
    };

  return {
    world,
    random,
    media,
    ago,
    memberNamed,
    attach: (file: string) => sampleFile(world, file),

    /** Turns a sample text into a rich body; "{web}" stands for the community's web address. */
    write(community: CommunityState, text: string, files: string[] = []): RichTextBody {
      const source = text.replaceAll('{web}', `http://${community.host}`);
      const attachments = files.map((file) => sampleFile(world, file));
      return richBody(world, community, readDocument(source, namesIn(community)), attachments);
    },

    /** The HTML of the old editor; each placeholder takes a file, or the member of "@name". */
    legacyBody(community: CommunityState, html: string, entries: string[]): TrixBody {
      const attachments = entries.map((entry): TrixAttachment => {
        if (!entry.startsWith('@')) return { ...sampleFile(world, entry), type: 'file' };
        const { id, name } = memberNamed(community, entry.slice(1));
        return { type: 'mention', name, public_profile_url: `http://${community.host}/u/${id}` };
      });
      return { html, attachments_array: attachments };
    },

    /** Adds the person to the community; the order of adding fixes the member's id. */
    join(community: CommunityState, sample: SamplePerson, more: Partial<Member> = {}): Member {
      const { id: userId, email, publicUid } = person(sample);
      // The third member of community 2 gets 20003. Up to 10,000 members fit before the ids run
      // into those of the next community.
      const id = community.id * 10_000 + community.members.size + 1;
      // The join date and the two flags follow from the user id, without a random draw: user 30
      // has 390 % 380 = 10 and joined 390 days ago. Tag names that the community lacks are
      // dropped.
      const member: Member = {
        id,
        userId,
        email,
        publicUid,
        name: sample.name,
        avatar: sample.face ? media(`faces/${sample.face}.webp`) : null,
        headline: sample.headline,
        bio: sample.bio,
        location: sample.location,
        joinedAt: ago({ days: 400 - ((userId * 13) % 380) }),
        state: 'active',
        roles: { admin: false, moderator: false },
        features: { ...memberFeatures },
        tagIds: community.tags
          .filter((tag) => sample.tags?.includes(tag.name))
          .map((tag) => tag.id),
        points: random.between(5, 900),
        acceptsMessages: userId % 7 !== 6,
        online: userId % 3 === 0,
        ...more,
      };
      community.members.set(id, member);
      return member;
    },
  };
}

export type Sampler = ReturnType<typeof createSampler>;
