/*
 * Lets the user drag and zoom a picture behind a square frame, then draws the framed part onto a
 * canvas and encodes it as JPEG. Gestures don't touch the picture themselves: they pass a change
 * to `move`, which corrects the resulting view with `fillFrame` and applies it as a CSS transform.
 * The same view later tells `shownPart` what to cut, so the result matches what was on screen.
 */
import { fillFrame, shownPart, type CropView } from "./cropView";
import { element } from "./element";
import { openDialog } from "./modalDialog";
import "./cropDialog.css";

/** The longest side of a cut picture, in pixels. */
const LARGEST = 1024;

/** Lets the adviser place the picture behind a square frame. Answers the part in the frame, or null when they give up. */
export function cropPicture(picture: HTMLImageElement, quality: number): Promise<Blob | null> {
  const size = { width: picture.naturalWidth, height: picture.naturalHeight };
  const frame = element("div", { className: "frame" });
  // Scale 0 is below the allowed minimum, so the first `move` raises it until the picture just
  // fills the frame.
  let view: CropView = { x: 0, y: 0, scale: 0 };
  const move = (change: (now: CropView) => CropView) => {
    view = fillFrame(change(view), size, frame.clientWidth);
    // The offset stands before `scale`, so it counts in screen pixels and isn't enlarged with the
    // picture.
    picture.style.transform = `translate(-50%, -50%) translate(${view.x}px, ${view.y}px) scale(${view.scale})`;
  };

  return new Promise((resolve) => {
    const answer = (cut: Blob | null) => {
      close();
      resolve(cut);
    };
    const cut = () => cutOut(picture, shownPart(view, size, frame.clientWidth), quality).then(answer);
    const stage = element("div", { className: "stage" }, picture, frame);
    const choices = element(
      "div",
      { className: "choices" },
      element("button", { type: "button", textContent: "取消", onclick: () => answer(null) }),
      element("button", { type: "button", textContent: "完成", onclick: cut }),
    );
    const close = openDialog({
      content: element("div", { className: "native-crop" }, stage, choices),
      label: "裁剪图片",
      cancel: () => answer(null),
    });
    followFingers(stage, move);
    // Has to follow `openDialog`, because the frame has no width until it is in the page.
    move((now) => now);
  });
}

function cutOut(picture: HTMLImageElement, part: ReturnType<typeof shownPart>, quality: number): Promise<Blob | null> {
  // Shrinks but never enlarges: a part of 3000 pixels becomes 1024, one of 600 stays 600.
  const side = Math.round(Math.min(part.side, LARGEST));
  const canvas = element("canvas", { width: side, height: side });
  const context = canvas.getContext("2d");
  if (context) {
    // In a JPEG picture what was transparent would be black.
    context.fillStyle = "#fff";
    context.fillRect(0, 0, side, side);
    context.drawImage(picture, part.left, part.top, part.side, part.side, 0, 0, side, side);
  }
  // `quality` is a percentage, while `toBlob` expects 0 to 1: 80 becomes 0.8. It yields null if
  // the picture can't be encoded.
  return new Promise((resolve) => canvas.toBlob(resolve, "image/jpeg", quality / 100));
}

/** One finger drags, two also enlarge; so does a mouse wheel. */
function followFingers(stage: HTMLElement, move: (change: (now: CropView) => CropView) => void): void {
  // A map keeps its order when an entry is updated, so `grip` compares the same two fingers before
  // and after a move.
  const fingers = new Map<number, { x: number; y: number }>();
  const lift = ({ pointerId }: PointerEvent) => fingers.delete(pointerId);

  stage.addEventListener("pointerdown", ({ pointerId, clientX: x, clientY: y }) => {
    stage.setPointerCapture(pointerId);
    fingers.set(pointerId, { x, y });
  });
  stage.addEventListener("pointermove", ({ pointerId, clientX: x, clientY: y }) => {
    // A mouse also sends moves while no button is pressed.
    if (!fingers.has(pointerId)) return;
    const before = grip([...fingers.values()]);
    fingers.set(pointerId, { x, y });
    const after = grip([...fingers.values()]);
    const zoom = after.spread / before.spread;
    // The offset grows with the zoom, so the point in the middle of the frame stays put. If two
    // fingers go from 100 to 120 pixels apart, the zoom is 1.2 and an offset of 50 becomes 60,
    // plus the way their midpoint moved.
    move((now) => ({ x: now.x * zoom + after.x - before.x, y: now.y * zoom + after.y - before.y, scale: now.scale * zoom }));
  });
  stage.addEventListener("pointerup", lift);
  stage.addEventListener("pointercancel", lift);
  stage.addEventListener("wheel", ({ deltaY }) => {
    // The exponential makes equal steps up and down cancel out, and keeps the factor above 0.
    const zoom = Math.exp(-deltaY / 400);
    move((now) => ({ x: now.x * zoom, y: now.y * zoom, scale: now.scale * zoom }));
  });
}

/** Where the fingers are on average, and how far the first two lie apart. */
function grip(fingers: { x: number; y: number }[]): { x: number; y: number; spread: number } {
  const [first, second] = fingers;
  // With fewer than two fingers the spread is constantly 1, so the zoom is 1 and the picture is
  // only dragged.
  if (!first) return { x: 0, y: 0, spread: 1 };
  if (!second) return { ...first, spread: 1 };
  // Fingers on the same spot would give 0, by which the next move would divide.
  return { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2, spread: Math.hypot(first.x - second.x, first.y - second.y) || 1 };
}
