import { createTaskQueue } from './taskQueue';

const settle = () => new Promise((resolve) => setTimeout(resolve));

function openQueue(limits: { most: number }) {
  const started: string[] = [];
  const ends = new Map<string, { resolve: () => void; reject: () => void }>();
  const add = createTaskQueue(() => limits.most);
  return {
    started,
    add: (names: string) =>
      [...names].forEach((name) =>
        add(() => {
          started.push(name);
          return new Promise<void>((resolve, reject) => ends.set(name, { resolve, reject }));
        }),
      ),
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
