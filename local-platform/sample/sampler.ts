import type { CommunityState, Member, World } from '../world/types';
import { createRandom } from './random';
import { MAIL_DOMAIN, type SamplePerson } from './people';

const FACES = 24;

/** What the sample communities are made with. */
export function createSampler(world: World) {
  const random = createRandom(7);
  const media = (file: string) => `${world.origin}/media/${file}`;
  const ago = ({ days = 0, hours = 0, minutes = 0 }) =>
    new Date(world.now - ((days * 24 + hours) * 60 + minutes) * 60_000).toISOString();

  const person = (sample: SamplePerson) => {
    const email = `${sample.key}@${MAIL_DOMAIN}`;
    const known = world.people.find((one) => one.email === email);
    if (known) return known;
    const id = world.people.length + 1;
    const created = { id, email, name: sample.name, publicUid: `u${id.toString(36)}k9` };
    world.people.push(created);
    return created;
  };

  return {
    world,
    random,
    media,
    ago,
    /** Adds the person to the community, as a member whose id the order of adding fixes. */
    join(community: CommunityState, sample: SamplePerson, more: Partial<Member> = {}): Member {
      const { id: userId, email, publicUid } = person(sample);
      const id = community.id * 10_000 + community.members.size + 1;
      const member: Member = {
        id,
        userId,
        email,
        publicUid,
        name: sample.name,
        // Some people never choose a picture.
        avatar: userId % 9 === 8 ? null : media(`faces/${((userId - 1) % FACES) + 1}.webp`),
        headline: sample.headline,
        bio: sample.bio,
        location: sample.location,
        joinedAt: ago({ days: 400 - ((userId * 13) % 380) }),
        state: 'active',
        roles: { admin: false, moderator: false },
        features: {
          chat_reactions_enabled: true,
          voice_messages_enabled: true,
          tiptap_webview_editor_enabled: false,
          display_member_directory: true,
          display_home_page: true,
          messaging_enabled: true,
          group_messaging_enabled: true,
          can_create_live_streams: false,
        },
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
