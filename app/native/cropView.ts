export interface Size {
  width: number;
  height: number;
}

/** How a picture lies behind the crop frame: where its centre is, seen from the frame's, and how much it is enlarged. */
export interface CropView {
  x: number;
  y: number;
  scale: number;
}

/** How far a picture can be enlarged beyond just filling the frame. */
const CLOSEST = 5;

/** The nearest view in which the picture fills the whole frame, a square of the given side. */
export function fillFrame({ x, y, scale }: CropView, { width, height }: Size, side: number): CropView {
  const smallest = side / Math.min(width, height);
  const fitting = clamp(scale, smallest, smallest * CLOSEST);
  const roomX = (width * fitting - side) / 2;
  const roomY = (height * fitting - side) / 2;
  return { x: clamp(x, -roomX, roomX), y: clamp(y, -roomY, roomY), scale: fitting };
}

/** The part of the picture that the frame shows, in the picture's own pixels. */
export function shownPart({ x, y, scale }: CropView, { width, height }: Size, side: number): { left: number; top: number; side: number } {
  const shown = side / scale;
  return { left: width / 2 - x / scale - shown / 2, top: height / 2 - y / scale - shown / 2, side: shown };
}

function clamp(value: number, lowest: number, highest: number): number {
  return Math.min(Math.max(value, lowest), highest);
}
