/** Resolves when the page has nothing more urgent to do. */
export function whenIdle(): Promise<void> {
  return new Promise((resolve) => {
    // `requestIdleCallback` is missing in Safari.
    const requestIdle = window.requestIdleCallback ?? ((done: () => void) => setTimeout(done, 200));
    requestIdle(() => resolve());
  });
}
