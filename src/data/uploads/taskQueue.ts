type Task = () => Promise<unknown>;

/** A task queue with a concurrency limit. */
export function createTaskQueue(getLimit: () => number) {
  const waiting: Task[] = [];
  let running = 0;
  const startNext = () => {
    while (running < getLimit()) {
      const task = waiting.shift();
      if (!task) return;
      running += 1;
      void run(task).then(() => {
        running -= 1;
        startNext();
      });
    }
  };
  return (task: Task) => {
    waiting.push(task);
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
