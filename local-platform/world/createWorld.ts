/*
 * Builds a world in memory and fills it with two sample communities. The empty world comes first
 * because the sampler works on that very object, and the sorting by time comes last, when the rows
 * are there.
 */
import { sortByTime } from '../sample/addNotifications';
import { createGrowers } from '../sample/growers/createGrowers';
import { createMakers } from '../sample/makers/createMakers';
import { createSampler } from '../sample/sampler';
import type { SeedName, World } from './types';

type Options = Pick<World, 'name' | 'host' | 'branded' | 'print'> & { seed: SeedName };

export function createWorld({ name, host, seed, branded, print }: Options): World {
  // One counter serves the whole world: the first id is 100001, and no two calls give the same.
  let lastId = 100_000;
  const world: World = {
    name,
    host,
    origin: `http://${host}`,
    seed,
    branded,
    now: Date.now(),
    nextId: () => ++lastId,
    people: [],
    communities: [],
    codes: new Map(),
    mailbox: [],
    devices: new Map(),
    files: new Map(),
    expectedFiles: new Map(),
    attachments: new Map(),
    connections: new Set(),
    faults: [],
    received: { requests: [], events: [], frames: [] },
    print,
  };
  const sampler = createSampler(world);
  world.communities.push(createMakers(sampler), createGrowers(sampler));
  sortByTime(world);
  return world;
}
