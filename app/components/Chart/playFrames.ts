/**
 * Calls `draw` with the milliseconds since the start, on every frame until `duration` has passed. Where
 * motion isn't wanted it draws the end at once. Answers how to stop.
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
