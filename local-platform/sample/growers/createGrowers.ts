import { emptyCommunity } from '../../world/emptyCommunity';
import { addSpaces } from '../addSpaces';
import { growers, regulars } from '../people';
import type { Sampler } from '../sampler';
import { growersSpaces } from './spaces';

export function createGrowers(sampler: Sampler) {
  const community = emptyCommunity(sampler.world, {
    id: 2,
    slug: 'growers',
    name: 'Rooftop Growers',
    brandColor: { light: '#15803D', dark: '#4ADE80' },
  });
  const visitors = regulars.filter(({ key }) => ['ana', 'dev', 'elif', 'gustavo'].includes(key));
  for (const sample of [...growers, ...visitors]) {
    sampler.join(community, sample, {
      roles: { admin: sample.key === 'mateus', moderator: sample.key === 'noor' },
    });
  }
  addSpaces(community, growersSpaces);
  return community;
}
