export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** The position of the picture's centre, relative to the centre of the crop frame, and the picture's scale. */
export interface CropView extends Point {
  scale: number;
}

/** A movement of the fingers: the point between them, relative to the frame's centre, and the zoom around that point. */
export interface Gesture {
  from: Point;
  to: Point;
  zoom: number;
}

/** The largest scale, relative to the one at which the picture just fills the frame. */
const MAX_ZOOM = 5;

/** Returns the nearest view in which the picture fills the whole frame. */
export function fillFrame({ x, y, scale }: CropView, picture: Size, frame: Size): CropView {
  const smallest = Math.max(frame.width / picture.width, frame.height / picture.height);
  const fitting = clamp(scale, smallest, smallest * MAX_ZOOM);
  const roomX = (picture.width * fitting - frame.width) / 2;
  const roomY = (picture.height * fitting - frame.height) / 2;
  return { x: clamp(x, -roomX, roomX), y: clamp(y, -roomY, roomY), scale: fitting };
}

export function moveBy({ from, to, zoom }: Gesture, view: CropView, picture: Size, frame: Size): CropView {
  // Limits the scale first. Otherwise, a pinch beyond the limits would move the picture.
  const { scale } = fillFrame({ ...view, scale: view.scale * zoom }, picture, frame);
  const growth = scale / view.scale;
  return fillFrame({ x: to.x + (view.x - from.x) * growth, y: to.y + (view.y - from.y) * growth, scale }, picture, frame);
}

/** Returns the part of the picture in the frame, in the picture's own pixels. */
export function shownPart({ x, y, scale }: CropView, picture: Size, frame: Size): Size & { left: number; top: number } {
  const [width, height] = [frame.width / scale, frame.height / scale];
  return { left: (picture.width - width) / 2 - x / scale, top: (picture.height - height) / 2 - y / scale, width, height };
}

function clamp(value: number, lowest: number, highest: number): number {
  return Math.min(Math.max(value, lowest), highest);
}
