/*
 * Builds the second sample community: it joins the members, adds the spaces, fills them with
 * posts, pictures, an event and a chat, and then adds notifications for each member. The order
 * matters, because addSpaces copies the members of that moment into the spaces, and the writers
 * need the rows it returns. Several steps pick members by their place in the list, so a change to
 * the order of the growers changes who wrote what.
 */
import { emptyCommunity } from '../../world/emptyCommunity';
import { addNotifications } from '../addNotifications';
import { createPostWriter } from '../addPosts';
import { createRoomWriter } from '../addRooms';
import { addSpaces } from '../addSpaces';
import { growers, regulars } from '../people';
import type { Sampler } from '../sampler';
import { balconyPosts, harvestCaptions, hortaPosts, shedLines } from './posts';
import { growersSpaces } from './spaces';

const VISITORS = ['ana', 'dev', 'elif', 'gustavo'];
const DAY = 86_400_000;

export function createGrowers(sampler: Sampler) {
  const { world } = sampler;
  const community = emptyCommunity(world, {
    id: 2,
    slug: 'growers',
    name: 'Rooftop Growers',
    brandColor: { light: '#15803D', dark: '#4ADE80' },
  });
  const visitors = regulars.filter(({ key }) => VISITORS.includes(key));
  // Growers come before visitors, and the visitors follow the order of regulars, not that of
  // VISITORS. The event's host is members[1] and the first five are its attendees.
  const members = [...growers, ...visitors].map((sample) =>
    sampler.join(community, sample, {
      roles: { admin: sample.key === 'mateus', moderator: sample.key === 'noor' },
    }),
  );
  community.links = [{ id: 1, name: 'Frost map', url: 'https://weather.example/frost' }];

  const spaces = addSpaces(community, growersSpaces);
  const writer = createPostWriter(sampler, community);
  for (const sample of balconyPosts) writer.post(spaces.balcony, sample);
  for (const sample of hortaPosts) writer.post(spaces.horta, sample);
  for (const [index, [text, ...photos]] of harvestCaptions.entries()) {
    // The captions are one, two and three days old, each by the member at the same place in the
    // list.
    const createdAt = sampler.ago({ days: index + 1 });
    writer.images(spaces.harvest, members[index]!, text, photos, createdAt);
  }
  const about = {
    title: 'Seed swap in the courtyard',
    text: 'Bring envelopes and a pen.',
    days: 5,
  };
  // The event starts four days after the world's clock and lasts a tenth of a day, which is 2
  // hours and 24 minutes.
  writer.event(spaces.swaps, members[1]!, about, {
    setting: {
      starts_at: new Date(world.now + 4 * DAY).toISOString(),
      ends_at: new Date(world.now + 4.1 * DAY).toISOString(),
      location_type: 'in_person',
      in_person_location: JSON.stringify({ formatted_address: 'Courtyard, behind the bakery' }),
    },
    attendeeIds: members.slice(0, 5).map(({ id }) => id),
    declinedIds: new Set(),
    invitedIds: new Set(),
  });

  const rooms = createRoomWriter(sampler, community);
  rooms.spaceRoom(spaces.shed, members, shedLines, 16);
  for (const member of members) addNotifications(sampler, community, member, 8);
  return community;
}
