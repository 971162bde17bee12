/**
 * `prefetch` returns false after this time, because a stalled connection never ends. The picture continues to load, so a later
 * attempt may succeed.
 */
const TIMEOUT_MS = 60_000;

export const imageCache = {
  /** Loads a picture before it is first shown. Returns whether that has succeeded; never rejects. */
  prefetch(url: string): Promise<boolean> {
    return new Promise((resolve) => {
      const picture = new Image();
      const timer = setTimeout(() => resolve(false), TIMEOUT_MS);
      const end = (isLoaded: boolean) => () => {
        clearTimeout(timer);
        resolve(isLoaded);
      };
      picture.addEventListener("load", end(true));
      picture.addEventListener("error", end(false));
      picture.src = url;
    });
  },
};
