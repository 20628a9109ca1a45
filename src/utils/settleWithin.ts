/** Waits until the work has ended, well or badly, but never longer than the time limit. */
export async function settleWithin(milliseconds: number, work: Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeLimit = new Promise((resolve) => {
    timer = setTimeout(resolve, milliseconds);
  });
  await Promise.race([work.catch(() => {}), timeLimit]);
  clearTimeout(timer);
}
