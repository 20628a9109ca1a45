type Task = () => Promise<unknown>;

/** Runs tasks in the order in which they were added, so many at a time. */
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
    // Its place must become free, or the tasks behind it would wait for ever.
    console.warn('A queued task failed:', error);
  }
}
