import { useEffect, useState } from 'react';

type Task<Result> = {
  action: () => Result | Promise<Result>;
  /** Receives what the action gives; an action that fails gives nothing. */
  callback?: (result: Result) => void;
};

type Options = {
  /** A lower limit stops nothing that runs. */
  maxConcurrentTasks?: number;
  shouldProcess: boolean;
};

/** Runs tasks in the order in which they were added, so many at a time, while the component lives. */
export function useTaskQueue<Result>({ maxConcurrentTasks = 1, shouldProcess }: Options) {
  const [{ tasks, running }, setQueue] = useState({ tasks: [] as Task<Result>[], running: 0 });
  const next = shouldProcess && running < maxConcurrentTasks ? tasks[0] : undefined;

  useEffect(() => {
    if (!next) return;
    setQueue((queue) => ({
      tasks: queue.tasks.filter((task) => task !== next),
      running: queue.running + 1,
    }));
    void run(next).then(() => setQueue((queue) => ({ ...queue, running: queue.running - 1 })));
  }, [next]);

  /** The copy lets the same task be added twice. */
  const addTask = (task: Task<Result>) =>
    setQueue((queue) => ({ ...queue, tasks: [...queue.tasks, { ...task }] }));

  return { tasks, addTask };
}

async function run<Result>({ action, callback }: Task<Result>) {
  try {
    const result = await action();
    callback?.(result);
  } catch (error) {
    // Its place must become free, or the tasks behind it would wait for ever.
    console.warn('A queued task failed:', error);
  }
}
