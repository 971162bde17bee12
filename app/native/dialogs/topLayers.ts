import { notifyLayerChange } from "../accidentalTaps";

/** What lies above all screens: a dialog of the phone. */
interface TopLayer {
  /** Closes it without an answer. */
  cancel: () => void;
  /** False: the back key doesn't do so. */
  isCancelable: boolean;
  /** Opened by the screen in front. While the app is locked that is the lock itself. */
  isAboveLock?: boolean;
  /** Closing it without an answer would lose what the adviser has done in it. */
  hasUnsavedWork?: boolean;
  show: () => void;
  hide: () => void;
}

/** What is in sight, the front one last. */
const open: TopLayer[] = [];
/** What waits beneath the lock, while there is one. */
let covered: TopLayer[] | undefined;

export const isCovered = () => covered !== undefined;

/** Answers how to take it away. */
export function addTopLayer(layer: TopLayer): () => void {
  const place = layer.isAboveLock ? open : (covered ?? open);
  place.push(layer);
  if (place === open) layer.show();
  notifyLayerChange();
  return () => {
    notifyLayerChange();
    for (const layers of [open, covered ?? []]) if (layers.includes(layer)) layers.splice(layers.indexOf(layer), 1);
  };
}

/** Takes what is open, and what others than the lock open from now on, out of sight and reach. Answers how to bring it back. */
export function coverTopLayers(): () => void {
  const beneath = open.splice(0);
  covered = beneath;
  for (const layer of beneath) layer.hide();
  return () => {
    covered = undefined;
    open.push(...beneath);
    for (const layer of beneath) layer.show();
  };
}

/** Closes everything, so that nobody goes on waiting for an answer. */
export function cancelTopLayers(): void {
  const next = () => open.pop() ?? covered?.pop();
  // What closes may bring what has waited for it.
  for (let layer = next(); layer; layer = next()) layer.cancel();
}

/** Closes without an answer what would hide a screen that opens by itself. The lock's own dialogs stay, and what holds work. */
export function dismissTopLayers(): void {
  for (const { cancel, isCancelable, hasUnsavedWork } of (covered ?? open).toReversed()) if (isCancelable && !hasUnsavedWork) cancel();
}

/** Hands the back key to what lies in front of the screens. Answers false when nothing does. */
export function pressBackOnTopLayer(): boolean {
  const front = open.at(-1);
  if (front?.isCancelable) front.cancel();
  return front !== undefined;
}
