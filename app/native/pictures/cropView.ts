export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** How a picture lies behind the crop frame: where its centre is, seen from the frame's, and how much it is enlarged. */
export interface CropView extends Point {
  scale: number;
}

/** What fingers do to a picture: the place between them, seen from the frame's centre, moves, and the picture grows about it. */
export interface Grip {
  from: Point;
  to: Point;
  zoom: number;
}

/** How far a picture can be enlarged beyond just filling the frame. */
const CLOSEST = 5;

/** The nearest view in which the picture fills the whole frame. */
export function fillFrame({ x, y, scale }: CropView, picture: Size, frame: Size): CropView {
  const smallest = Math.max(frame.width / picture.width, frame.height / picture.height);
  const fitting = clamp(scale, smallest, smallest * CLOSEST);
  const roomX = (picture.width * fitting - frame.width) / 2;
  const roomY = (picture.height * fitting - frame.height) / 2;
  return { x: clamp(x, -roomX, roomX), y: clamp(y, -roomY, roomY), scale: fitting };
}

export function moveBy({ from, to, zoom }: Grip, view: CropView, picture: Size, frame: Size): CropView {
  // Enlarged as far as it goes, the picture only moves on with the fingers.
  const { scale } = fillFrame({ ...view, scale: view.scale * zoom }, picture, frame);
  const growth = scale / view.scale;
  return fillFrame({ x: to.x + (view.x - from.x) * growth, y: to.y + (view.y - from.y) * growth, scale }, picture, frame);
}

/** The part of the picture that the frame shows, in the picture's own pixels. */
export function shownPart({ x, y, scale }: CropView, picture: Size, frame: Size): Size & { left: number; top: number } {
  const [width, height] = [frame.width / scale, frame.height / scale];
  return { left: (picture.width - width) / 2 - x / scale, top: (picture.height - height) / 2 - y / scale, width, height };
}

function clamp(value: number, lowest: number, highest: number): number {
  return Math.min(Math.max(value, lowest), highest);
}
