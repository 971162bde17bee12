/** Returns the original size of a picture, or undefined if it can't be loaded. */
export function imageSize(address: string): Promise<{ width: number; height: number } | undefined> {
  return new Promise((resolve) => {
    const picture = new Image();
    picture.addEventListener("load", () => resolve({ width: picture.naturalWidth, height: picture.naturalHeight }));
    picture.addEventListener("error", () => resolve(undefined));
    picture.src = address;
  });
}
