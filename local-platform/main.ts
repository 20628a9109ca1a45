/*
 * Starts the local platform from the command line. The options are read and the seed checked
 * before the server starts; then either the welcome text is printed or the process ends with a
 * message and exit code 1.
 */
import { parseArgs } from 'node:util';

import { MAIL_DOMAIN, regulars } from './sample/people';
import { startLocalPlatform } from './startLocalPlatform';
import type { SeedName } from './world/types';

const SEEDS: SeedName[] = ['small', 'usual', 'large'];

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    web: { type: 'string' },
    seed: { type: 'string', default: process.env.KOVALO_SEED ?? 'usual' },
    branded: { type: 'boolean', default: false },
  },
});

/**
 * The environment's seed counts only without --seed, and goes through the same check.
 */
const seed = SEEDS.find((name) => name === values.seed);
// As stop never returns, the compiler knows below this line that seed is one of SEEDS.
if (!seed) stop(`There is no seed "${values.seed}"; choose one of ${SEEDS.join(', ')}.`);

const port = Number(values.port);
startLocalPlatform({
  port,
  webRoot: values.web || undefined,
  seed,
  branded: values.branded,
  print: (line) => console.log(line),
}).then(
  ({ origin }) => welcome(origin),
  (error: NodeJS.ErrnoException) =>
    stop(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Stop what runs there, or choose another one: npm start -- --port ${port + 1}`
        : error.message,
    ),
);

function welcome(origin: string) {
  const people = regulars.slice(0, 4).map(({ key, name }) => `  ${key}@${MAIL_DOMAIN}  (${name})`);
  console.log(`${values.web ? `\nOpen ${origin}\n` : ''}
Sign in as one of
${people.join('\n')}
The one-time code appears here and on ${origin}/mailbox
`);
}

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}
