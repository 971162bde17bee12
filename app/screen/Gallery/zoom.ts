export interface Size {
  width: number;
  height: number;
}

/** The position of a picture in its view. With a `zoom` of 1, the whole picture is visible. */
export interface Placement {
  zoom: number;
  left: number;
  top: number;
}

export const fitted: Placement = { zoom: 1, left: 0, top: 0 };

const LARGEST_ZOOM = 2;

/**
 * Returns the placement after a pinch that began at `start`. `factor` is the distance between the fingers divided by
 * their first distance.
 */
export function pinched(start: Placement, factor: number, view: Size): Placement {
  const zoom = Math.min(Math.max(factor * start.zoom, 1), LARGEST_ZOOM);
  const along = (offset: number, length: number) =>
    withinEdges((offset - centred(start.zoom, length)) * factor + centred(zoom, length), zoom, length);
  return { zoom, left: along(start.left, view.width), top: along(start.top, view.height) };
}

/** Returns the placement after one finger has moved by `by` since `start`. */
export function moved(start: Placement, by: { x: number; y: number }, view: Size): Placement {
  const { zoom } = start;
  return { zoom, left: withinEdges(start.left + by.x, zoom, view.width), top: withinEdges(start.top + by.y, zoom, view.height) };
}

const centred = (zoom: number, length: number) => -(length * zoom - length) / 2;

/** Limits the offset, so that the picture always fills the view. */
const withinEdges = (offset: number, zoom: number, length: number) => Math.min(0, Math.max(length - length * zoom, offset));
