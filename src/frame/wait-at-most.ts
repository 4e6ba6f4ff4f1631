/** Waits until a task has ended, well or not, or until the time is up. */
export const waitAtMost = (ms: number, task: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, ms);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    task.then(end, end);
  });
