/**
 * Calls `draw` on every frame with the milliseconds since the start, until `duration` has passed. If the user prefers
 * reduced motion, draws only the end. Returns a function that stops the animation.
 */
export function playFrames(duration: number, draw: (elapsed: number) => void): () => void {
  if (matchMedia("(prefers-reduced-motion: reduce)").matches) {
    draw(duration);
    return () => {};
  }
  let start: number | undefined;
  const step = (now: number) => {
    start ??= now;
    const elapsed = Math.min(now - start, duration);
    draw(elapsed);
    if (elapsed < duration) request = requestAnimationFrame(step);
  };
  let request = requestAnimationFrame(step);
  return () => cancelAnimationFrame(request);
}
