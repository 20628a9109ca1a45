import type { Draft, Outgoing } from './records';

type Stored = { id: number; created_at: string; text: string; to?: number };

/** The platform, the line to it and the device's store, which all outlive the app. */
const mockWorld = {
  run: 0,
  device: new Map<string, string>(),
  post: async (_body: string): Promise<Stored> => Promise.reject(new Error('No platform')),
};

jest.mock('@/device/alert/alert', () => ({ showAlert: () => {} }));
jest.mock('@/device/toast/showToast', () => ({ showToast: () => {} }));
jest.mock('@/data/uploads/discardCopies', () => ({ discardCopies: () => {} }));
jest.mock('@/routes/getTargetInFront', () => ({ getTargetInFront: () => undefined }));
// Each start loads the app's own modules anew, and libraries would take most of its time.
const mockLibraries = {
  parser: jest.requireActual<object>('htmlparser2'),
  queries: jest.requireActual<object>('@tanstack/react-query'),
};
jest.mock('htmlparser2', () => mockLibraries.parser);
jest.mock('@tanstack/react-query', () => mockLibraries.queries);
jest.mock('@/api/storage', () => {
  const { run, device } = mockWorld;
  return {
    getStorageData: async (key: string) => JSON.parse(device.get(key) ?? 'null'),
    setStorageData: async (key: string, value: unknown) => {
      if (run === mockWorld.run) device.set(key, JSON.stringify(value));
    },
  };
});
jest.mock('@/api/fetchRequest', () => {
  const { run } = mockWorld;
  return {
    fetchRequest: (_url: string, { body }: { body: string }) =>
      run === mockWorld.run ? mockWorld.post(body) : new Promise(() => {}),
  };
});

/** The app as it starts: nothing is left but what the device has stored. */
function start() {
  mockWorld.run += 1;
  // No start is over within the same second.
  jest.setSystemTime(Date.now() + 1000);
  const load = () => ({
    ...jest.requireActual<typeof import('./outbox')>('./outbox'),
    ...jest.requireActual<typeof import('./sendOnce')>('./sendOnce'),
    ...jest.requireActual<typeof import('./store')>('./store'),
    ...jest.requireActual<typeof import('./written')>('./written'),
    ...jest.requireActual<typeof import('@/api/platformClock')>('@/api/platformClock'),
    ...jest.requireActual<typeof import('@/api/RefusedError')>('@/api/RefusedError'),
    ...jest.requireActual<typeof import('@/api/UnansweredError')>('@/api/UnansweredError'),
    ...jest.requireActual<typeof import('@/api/UnavailableError')>('@/api/UnavailableError'),
  });
  let app!: ReturnType<typeof load>;
  jest.isolateModules(() => (app = load()));
  app.notePlatformTime(new Date().toUTCString());
  return app;
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The same numbers for the same seed. */
const createRandom = (seed: number) => () => {
  seed = (seed * 1_103_515_245 + 12_345) % 2 ** 31;
  return seed / 2 ** 31;
};

/** A member writes, answers others and closes the app while the line fails in every way. */
async function writeOnBadLine(seed: number) {
  const random = createRandom(seed);
  const place = `comment-1-${seed}`;
  const stored: Stored[] = [];
  const written: string[] = [];
  let isLineBad = true;
  let app = start();
  let lastSending: Promise<unknown> = Promise.resolve();

  mockWorld.post = async (body) => {
    const { RefusedError, UnansweredError, UnavailableError } = app;
    const luck = isLineBad ? random() : 1;
    await wait(6 * random());
    if (luck < 0.2) throw new RefusedError('No');
    if (luck < 0.4) throw new UnansweredError('Cut on the way there');
    const id = stored.length + 1;
    const record = { ...JSON.parse(body), id, created_at: new Date().toISOString() };
    stored.push(record);
    await wait(6 * random());
    if (luck < 0.6) throw new UnansweredError('Cut on the way back');
    if (luck < 0.7) throw new UnavailableError();
    return record;
  };
  const find = async ({ answers, ...outgoing }: Outgoing) => {
    const { isNewer, UnansweredError, UnavailableError } = app;
    await wait(4 * random());
    const luck = isLineBad ? random() : 1;
    if (luck < 0.2) throw new UnansweredError('Cut');
    if (luck < 0.3) throw new UnavailableError();
    if (luck < 0.4) throw new Error('Too many requests');
    return stored.findLast(
      ({ to, text, ...record }) =>
        to === answers?.commentId && text === outgoing.text && isNewer(outgoing, record),
    );
  };
  const submit = (outgoing: Outgoing) => {
    const { sendOnce } = app;
    const { text, answers } = outgoing;
    const body = JSON.stringify({ text, to: answers?.commentId });
    const sending = lastSending.then(() => sendOnce(outgoing, { url: '', body }, find));
    lastSending = sending.catch(() => {});
    return sending;
  };
  const write = (draft: Draft): Draft => {
    const word = random() < 0.3 ? 'Thanks' : `Word ${written.length}`;
    const to = !draft.text && random() < 0.5 ? 1 : draft.answers?.commentId;
    written.push(`${word} to ${to}`);
    const answers = to ? { commentId: to } : undefined;
    return { ...draft, text: `${draft.text}<div>${word}</div>`, answers };
  };
  const edit = async (unsent: Outgoing) => {
    const { hasArrived, takeBack } = app;
    if ((await hasArrived(unsent, find)) === false) takeBack(unsent, place);
  };
  const getUnsent = () => app.getDraft(place)!.outbox.find(({ state }) => state === 'unsent');

  await app.readDraft(place);
  for (let step = 0; step < 40; step++) {
    const choice = random();
    const unsent = getUnsent();
    if (choice < 0.35) app.changeDraft(place, write);
    else if (choice < 0.55) void app.sendDraft(place, submit);
    else if (choice < 0.65) void (unsent && app.tryAgain(unsent, submit));
    else if (choice < 0.7) void (unsent && edit(unsent));
    else if (choice < 0.75) void app.lookForUnsent(place, find);
    else if (choice < 0.82) {
      app = start();
      lastSending = Promise.resolve();
      // What was on the line has arrived before the app has started again.
      await wait(12);
      await app.readDraft(place);
      void app.lookForUnsent(place, find);
    } else await wait(12 * random());
  }

  isLineBad = false;
  await wait(40);
  await app.sendDraft(place, submit);
  while (app.getDraft(place)!.outbox.length > 0) {
    await wait(12);
    await app.tryAgain(app.getDraft(place)!.outbox[0]!, submit);
  }
  const arrived = stored.flatMap(({ text, to }) =>
    [...text.matchAll(/<div>(.*?)<\/div>/g)].map(([, word]) => `${word} to ${to}`),
  );
  // Of equal texts on their way at the same time, one may stand for both.
  const isEqual = (word: string) => word.startsWith('Thanks');
  const sort = (words: string[]) => [
    ...words.filter((word) => !isEqual(word)).sort(),
    ...new Set(words.filter(isEqual).sort()),
  ];
  return { written: sort(written), arrived: sort(arrived), left: app.getDraft(place) };
}

/** On a clock of its own, so that the same seed tells the same story on every machine. */
async function tell(seed: number) {
  const story = writeOnBadLine(seed);
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  story.then(end, end);
  while (!isOver) await jest.advanceTimersByTimeAsync(1);
  return story;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([1, 11, 21, 31, 41, 51])(
  'on the worst line each text arrives once, where it was meant to go: ten stories from %i',
  async (first) => {
    for (let seed = first; seed < first + 10; seed++) {
      const { written, arrived, left } = await tell(seed);
      expect({ seed, texts: arrived }).toEqual({ seed, texts: written });
      expect(left).toMatchObject({ text: '', outbox: [] });
    }
  },
);
