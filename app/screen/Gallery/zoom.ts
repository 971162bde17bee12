export interface Size {
  width: number;
  height: number;
}

/** How a picture lies in its view: 1 fits it in. */
export interface Placement {
  zoom: number;
  left: number;
  top: number;
}

export const fitted: Placement = { zoom: 1, left: 0, top: 0 };

const LARGEST_ZOOM = 2;

/** The placement when the distance between two fingers has grown by the factor since `start`. */
export function pinched(start: Placement, factor: number, view: Size): Placement {
  const zoom = Math.min(Math.max(factor * start.zoom, 1), LARGEST_ZOOM);
  const along = (offset: number, length: number) =>
    withinEdges((offset - centred(start.zoom, length)) * factor + centred(zoom, length), zoom, length);
  return { zoom, left: along(start.left, view.width), top: along(start.top, view.height) };
}

/** The placement when one finger has moved so far since `start`. */
export function moved(start: Placement, by: { x: number; y: number }, view: Size): Placement {
  const { zoom } = start;
  return { zoom, left: withinEdges(start.left + by.x, zoom, view.width), top: withinEdges(start.top + by.y, zoom, view.height) };
}

const centred = (zoom: number, length: number) => -(length * zoom - length) / 2;

/** No edge of the picture comes into the view. */
const withinEdges = (offset: number, zoom: number, length: number) => Math.min(0, Math.max(length - length * zoom, offset));
