import type { Gesture, Point } from "./cropView";

interface CropArea {
  /** The element that receives the touches. */
  stage: HTMLElement;
  frame: HTMLElement;
  /** Removes the listeners when it is aborted. */
  signal: AbortSignal;
}

/**
 * Calls `move` when one finger drags the picture, or when two fingers or a mouse wheel zoom it. `isStep` is true for the wheel,
 * which zooms in steps.
 */
export function listenForGestures({ stage, frame, signal }: CropArea, move: (gesture: Gesture, isStep?: boolean) => void): void {
  const fingers = new Map<number, Point>();
  const pointFromCentre = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top, width, height } = frame.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };
  const lift = ({ pointerId }: PointerEvent) => void fingers.delete(pointerId);

  stage.addEventListener(
    "pointerdown",
    (event) => {
      stage.setPointerCapture(event.pointerId);
      fingers.set(event.pointerId, pointFromCentre(event));
    },
    { signal },
  );
  stage.addEventListener(
    "pointermove",
    (event) => {
      if (!fingers.has(event.pointerId)) return;
      const from = middleOf([...fingers.values()]);
      fingers.set(event.pointerId, pointFromCentre(event));
      const to = middleOf([...fingers.values()]);
      move({ from, to, zoom: to.spread / from.spread });
    },
    { signal },
  );
  // If text around the picture is selected, a mouse would drag the text.
  stage.addEventListener("dragstart", (event) => event.preventDefault(), { signal });
  stage.addEventListener("pointerup", lift, { signal });
  stage.addEventListener("pointercancel", lift, { signal });
  stage.addEventListener(
    "wheel",
    (event) => {
      // A pinch on a touchpad is a wheel event, too, and would zoom the whole page.
      event.preventDefault();
      const place = pointFromCentre(event);
      move({ from: place, to: place, zoom: Math.exp(-event.deltaY / 400) }, true);
    },
    { signal, passive: false },
  );
}

/** Returns the middle between the first two fingers, and their distance. */
function middleOf([first, second]: Point[]): Point & { spread: number } {
  if (!first) return { x: 0, y: 0, spread: 1 };
  if (!second) return { ...first, spread: 1 };
  return { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2, spread: Math.hypot(first.x - second.x, first.y - second.y) || 1 };
}
