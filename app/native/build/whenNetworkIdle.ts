const QUIET_MS = 3000;

/** Resolves when no request has ended for some seconds. By then the first screens have usually loaded. */
export function whenNetworkIdle(): Promise<void> {
  return new Promise((resolve) => {
    const observer = new PerformanceObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(end, QUIET_MS);
    });
    const end = () => {
      observer.disconnect();
      resolve();
    };
    let timer = setTimeout(end, QUIET_MS);
    observer.observe({ type: "resource" });
  });
}
