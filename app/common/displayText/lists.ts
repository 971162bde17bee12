/** Cuts a list into rows of `size`. The last row contains the rest. */
export function slicePerSize<Element>(list: readonly Element[], size: number): Element[][] {
  return Array.from({ length: Math.ceil(list.length / size) }, (_, row) => list.slice(row * size, (row + 1) * size));
}
