let isOpen = true;

/** Runs the action of a press. Further presses are ignored for `interval` milliseconds, even on other buttons. */
export function callOnceInInterval<Result>(action: () => Result, interval = 600): Result | undefined {
  if (!isOpen) return undefined;
  isOpen = false;
  setTimeout(() => {
    isOpen = true;
  }, interval);
  return action();
}
