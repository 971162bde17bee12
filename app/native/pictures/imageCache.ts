export const imageCache = {
  /** Fetches a picture ahead of its first showing. Answers whether it came; never rejects. */
  prefetch(url: string): Promise<boolean> {
    return new Promise((resolve) => {
      const picture = new Image();
      picture.addEventListener("load", () => resolve(true));
      picture.addEventListener("error", () => resolve(false));
      picture.src = url;
    });
  },
};
