import { createWorld } from '../world/createWorld';
import type { SeedName, World } from '../world/types';

/** Sub-hosts of every world that name no other world. */
export const COMMUNITY_SLUGS = ['makers', 'growers'];
export const LOGIN_LABEL = 'login';
export const STORAGE_LABEL = 'storage';

export type WorldDefaults = {
  seed: SeedName;
  branded: boolean;
  print: World['print'];
};

/**
 * Worlds by host name: "localhost" is the one named "main", "any.localhost" one of its own.
 * A name that begins with "small-", "usual-" or "large-" chooses its seed, one that contains
 * "branded" the branded build, and "loose" a platform that promises little.
 */
export function createWorlds(defaults: WorldDefaults) {
  const worlds = new Map<string, World>();

  return {
    of(host: string): World {
      const { name, port } = readHost(host);
      const existing = worlds.get(name);
      if (existing) return existing;
      const world = createWorld({
        name,
        host: `${name === 'main' ? '' : `${name}.`}localhost${port}`,
        seed: (/^(small|usual|large)-/.exec(name)?.[1] as SeedName | undefined) ?? defaults.seed,
        branded: name.includes('branded') || (name === 'main' && defaults.branded),
        print: defaults.print,
      });
      worlds.set(name, world);
      return world;
    },
    all: () => [...worlds.values()],
    forget: (world: World) => worlds.delete(world.name),
  };
}

export type Worlds = ReturnType<typeof createWorlds>;

/** "makers.test1.localhost:4000" is the community "makers" of the world "test1". */
export function readHost(host: string) {
  const [hostname = '', port] = host.toLowerCase().split(':');
  const labels = hostname.endsWith('localhost') ? hostname.split('.').slice(0, -1) : [];
  const first = labels[0] ?? '';
  const isSubHost = [...COMMUNITY_SLUGS, LOGIN_LABEL, STORAGE_LABEL].includes(first);
  return {
    subHost: isSubHost ? first : null,
    name: (isSubHost ? labels.slice(1) : labels).join('.') || 'main',
    port: port ? `:${port}` : '',
  };
}
