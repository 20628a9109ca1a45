type Task = () => Promise<unknown>;

/**
 * A task queue with a concurrency limit. What is called off frees its place at once, however long it
 * takes to end.
 */
export function createTaskQueue(getLimit: () => number) {
  const waiting: [Task, AbortSignal][] = [];
  const running = new Set<AbortSignal>();
  const startNext = () => {
    while (running.size < getLimit()) {
      const [task, signal] = waiting.shift() ?? [];
      if (!task || !signal) return;
      running.add(signal);
      void run(task).then(() => leave(signal));
    }
  };
  const leave = (signal: AbortSignal) => {
    running.delete(signal);
    startNext();
  };
  return (task: Task, signal: AbortSignal) => {
    waiting.push([task, signal]);
    signal.addEventListener('abort', () => leave(signal));
    startNext();
  };
}

async function run(task: Task) {
  try {
    await task();
  } catch (error) {
    // Caught, because the task must free its place for the next one.
    console.warn('A queued task failed:', error);
  }
}
