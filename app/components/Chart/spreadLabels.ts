/**
 * Moves labels vertically until they are at least `gap` apart. If there is enough space, they stay within `limit` above
 * and below the middle.
 */
export function spreadLabels<Label extends { y: number }>(labels: readonly Label[], gap: number, limit: number): Label[] {
  const moved = labels.toSorted((one, other) => one.y - other.y).map((label) => ({ ...label }));
  let free = -limit;
  for (const label of moved) {
    label.y = Math.max(label.y, free);
    free = label.y + gap;
  }
  free = limit;
  for (const label of moved.toReversed()) {
    label.y = Math.min(label.y, free);
    free = label.y - gap;
  }
  return moved;
}
