import { act, renderHook } from '@testing-library/react-native';

import { useTaskQueue } from './useTaskQueue';

type Options = Parameters<typeof useTaskQueue>[0];

function renderQueue(initialProps: Options) {
  const started: string[] = [];
  const finished: string[] = [];
  const ends = new Map<string, { resolve: (name: string) => void; reject: () => void }>();
  const { result, rerender } = renderHook((options: Options) => useTaskQueue<string>(options), {
    initialProps,
  });
  const task = (name: string) => ({
    action: () => {
      started.push(name);
      return new Promise<string>((resolve, reject) => ends.set(name, { resolve, reject }));
    },
    callback: (value: string) => void finished.push(value),
  });
  return {
    started,
    finished,
    rerender,
    add: (names: string) =>
      act(() => [...names].forEach((name) => result.current.addTask(task(name)))),
    end: (name: string) => act(async () => ends.get(name)!.resolve(name)),
    fail: (name: string) => act(async () => ends.get(name)!.reject()),
    waiting: () => result.current.tasks.length,
  };
}

test('two at a time: each that ends lets the oldest waiting one start', async () => {
  const queue = renderQueue({ maxConcurrentTasks: 2, shouldProcess: true });
  queue.add('abcde');
  expect(queue.started).toEqual(['a', 'b']);
  await queue.end('b');
  expect(queue.started).toEqual(['a', 'b', 'c']);
  await queue.end('a');
  await queue.end('c');
  expect(queue.started).toEqual(['a', 'b', 'c', 'd', 'e']);
  expect(queue.finished).toEqual(['b', 'a', 'c']);
});

test('one at a time unless told otherwise, and a failed one frees its place', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const queue = renderQueue({ shouldProcess: true });
  queue.add('abc');
  expect(queue.started).toEqual(['a']);
  await queue.fail('a');
  expect(queue.started).toEqual(['a', 'b']);
  await queue.end('b');
  expect(queue.started).toEqual(['a', 'b', 'c']);
  expect(queue.finished).toEqual(['b']);
});

test('tasks wait while nothing may start, and a lower limit lets the running ones end', async () => {
  const queue = renderQueue({ maxConcurrentTasks: 3, shouldProcess: false });
  queue.add('abcde');
  expect(queue.started).toEqual([]);
  queue.rerender({ maxConcurrentTasks: 0, shouldProcess: true });
  expect(queue.started).toEqual([]);
  queue.rerender({ maxConcurrentTasks: 3, shouldProcess: true });
  expect(queue.started).toEqual(['a', 'b', 'c']);
  queue.rerender({ maxConcurrentTasks: 1, shouldProcess: true });
  await queue.end('a');
  await queue.end('b');
  expect(queue.waiting()).toBe(2);
  await queue.end('c');
  expect(queue.started).toEqual(['a', 'b', 'c', 'd']);
});
