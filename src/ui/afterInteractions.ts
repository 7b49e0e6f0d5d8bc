let running = 0;
const waiting = new Set<() => void>();

/** Tells that something moves on the screen, until the returned function is called. */
export function startInteraction(): () => void {
  let isRunning = true;
  running += 1;
  return () => {
    if (!isRunning) return;
    isRunning = false;
    running -= 1;
    if (running === 0) for (const run of [...waiting]) run();
  };
}

/**
 * Runs the task once nothing moves: a place measured on a sliding sheet would be a wrong one.
 * The returned function calls it off.
 */
export function afterInteractions(task: () => void): () => void {
  const run = () => {
    if (waiting.delete(run)) task();
  };
  waiting.add(run);
  // Something may begin to move before the time has come; its end then runs the task.
  setTimeout(() => running === 0 && run(), 0);
  return () => {
    waiting.delete(run);
  };
}
