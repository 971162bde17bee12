let isOpen = true;

/** Ignores a press that follows an accepted one too soon, even if that was on another button. */
export function callOnceInInterval<Result>(action: () => Result, interval = 600): Result | undefined {
  if (!isOpen) return undefined;
  isOpen = false;
  setTimeout(() => {
    isOpen = true;
  }, interval);
  return action();
}
