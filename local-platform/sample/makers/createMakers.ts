import { emptyCommunity } from '../../world/emptyCommunity';
import { addSpaces } from '../addSpaces';
import { furtherPerson, regulars } from '../people';
import type { Sampler } from '../sampler';
import { makersSpaces } from './spaces';

const FURTHER_MEMBERS = { small: 4, usual: 48, large: 4988 };

export function createMakers(sampler: Sampler) {
  const community = emptyCommunity(sampler.world, {
    id: 1,
    slug: 'makers',
    name: 'Makers Loft',
    brandColor: { light: '#C2410C', dark: '#FB923C' },
  });
  for (const sample of regulars) {
    const isAdmin = sample.key === 'ana';
    const isModerator = sample.key === 'ben';
    const member = sampler.join(community, sample, {
      roles: { admin: isAdmin, moderator: isModerator },
    });
    member.features.can_create_live_streams = isAdmin || isModerator;
  }
  for (let index = 0; index < FURTHER_MEMBERS[sampler.world.seed]; index++) {
    sampler.join(community, furtherPerson(index));
  }
  addSpaces(community, makersSpaces);
  return community;
}
