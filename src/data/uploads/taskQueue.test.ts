import { createTaskQueue } from './taskQueue';

const settle = () => new Promise((resolve) => setTimeout(resolve));

function openQueue(limits: { most: number }) {
  const started: string[] = [];
  const ends = new Map<string, { resolve: () => void; reject: () => void }>();
  const controllers = new Map<string, AbortController>();
  const add = createTaskQueue(() => limits.most);
  return {
    started,
    add: (names: string) =>
      [...names].forEach((name) => {
        const controller = new AbortController();
        controllers.set(name, controller);
        add(() => {
          started.push(name);
          return new Promise<void>((resolve, reject) => ends.set(name, { resolve, reject }));
        }, controller.signal);
      }),
    callOff: (name: string) => controllers.get(name)!.abort(),
    async end(name: string, way: 'resolve' | 'reject' = 'resolve') {
      ends.get(name)![way]();
      await settle();
    },
  };
}

test('each that ends, well or badly, lets the oldest waiting one start', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const queue = openQueue({ most: 2 });
  queue.add('abcde');
  expect(queue.started).toEqual(['a', 'b']);
  await queue.end('b', 'reject');
  expect(queue.started).toEqual(['a', 'b', 'c']);
  await queue.end('a');
  await queue.end('c');
  expect(queue.started).toEqual(['a', 'b', 'c', 'd', 'e']);
});

test('a lower limit lets the running ones end', async () => {
  const limits = { most: 3 };
  const queue = openQueue(limits);
  queue.add('abcde');
  limits.most = 1;
  await queue.end('a');
  await queue.end('b');
  expect(queue.started).toEqual(['a', 'b', 'c']);
  await queue.end('c');
  expect(queue.started).toEqual(['a', 'b', 'c', 'd']);
});

test('what is called off keeps nobody waiting, neither while it ends nor before it starts', async () => {
  const limits = { most: 1 };
  const queue = openQueue(limits);
  queue.add('abcd');
  queue.callOff('a');
  expect(queue.started).toEqual(['a', 'b']);
  // Without the large one, the others may go side by side.
  limits.most = 2;
  queue.callOff('d');
  expect(queue.started).toEqual(['a', 'b', 'c']);
});
