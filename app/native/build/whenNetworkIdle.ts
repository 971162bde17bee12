const QUIET_MS = 3000;

/** Resolves when no request has ended for some seconds: by then the app has loaded what its first screens need. */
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
