import type { Grip, Point } from "./cropView";

interface Place {
  /** Where the fingers are followed. */
  stage: HTMLElement;
  frame: HTMLElement;
  /** Ends it. */
  signal: AbortSignal;
}

/** One finger drags, two also enlarge; so does a mouse wheel, in steps. */
export function followFingers({ stage, frame, signal }: Place, move: (grip: Grip, isStep?: boolean) => void): void {
  const fingers = new Map<number, Point>();
  const seenFromCentre = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top, width, height } = frame.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };
  const lift = ({ pointerId }: PointerEvent) => void fingers.delete(pointerId);

  stage.addEventListener(
    "pointerdown",
    (event) => {
      stage.setPointerCapture(event.pointerId);
      fingers.set(event.pointerId, seenFromCentre(event));
    },
    { signal },
  );
  stage.addEventListener(
    "pointermove",
    (event) => {
      if (!fingers.has(event.pointerId)) return;
      const from = middleOf([...fingers.values()]);
      fingers.set(event.pointerId, seenFromCentre(event));
      const to = middleOf([...fingers.values()]);
      move({ from, to, zoom: to.spread / from.spread });
    },
    { signal },
  );
  // Where texts around it are selected, a mouse would drag these.
  stage.addEventListener("dragstart", (event) => event.preventDefault(), { signal });
  stage.addEventListener("pointerup", lift, { signal });
  stage.addEventListener("pointercancel", lift, { signal });
  stage.addEventListener(
    "wheel",
    (event) => {
      // A pinch on a touchpad comes as a wheel, too, and would enlarge the whole page.
      event.preventDefault();
      const place = seenFromCentre(event);
      move({ from: place, to: place, zoom: Math.exp(-event.deltaY / 400) }, true);
    },
    { signal, passive: false },
  );
}

/** Where the first two fingers are on average, and how far they lie apart. */
function middleOf([first, second]: Point[]): Point & { spread: number } {
  if (!first) return { x: 0, y: 0, spread: 1 };
  if (!second) return { ...first, spread: 1 };
  return { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2, spread: Math.hypot(first.x - second.x, first.y - second.y) || 1 };
}
