import { notifyLayerChange } from "../accidentalTaps";

/** A dialog above all screens. */
interface TopLayer {
  /** Has to close the dialog without an answer. */
  cancel: () => void;
  /** If false, the back key doesn't close it. */
  isCancelable: boolean;
  /** Shows the dialog even while the app is locked, as the lock screen's own dialogs need. */
  isAboveLock?: boolean;
  /** Whether the adviser would lose work if it closed without an answer. */
  hasUnsavedWork?: boolean;
  show: () => void;
  hide: () => void;
}

/** The visible layers, the front one last. */
const open: TopLayer[] = [];
/** The hidden layers beneath the lock screen. Undefined while the app isn't locked. */
let covered: TopLayer[] | undefined;

export const isAppLocked = () => covered !== undefined;

/** Returns a function that removes the layer. */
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

/**
 * Hides all layers while the app is locked. Layers that open later are hidden, too, except for those of the lock screen.
 * Returns a function that shows them again.
 */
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

/** Closes all layers, so that no code waits for an answer any longer. */
export function cancelTopLayers(): void {
  const next = () => open.pop() ?? covered?.pop();
  // Closing an alert may open the next one.
  for (let layer = next(); layer; layer = next()) layer.cancel();
}

/** Closes the cancelable layers before a notification opens a screen. Layers of the lock screen and those with unsaved work stay. */
export function dismissTopLayers(): void {
  for (const { cancel, isCancelable, hasUnsavedWork } of (covered ?? open).toReversed()) if (isCancelable && !hasUnsavedWork) cancel();
}

/** Handles the back key if there is a layer above the screens. Returns false if there is none. */
export function pressBackOnTopLayer(): boolean {
  const front = open.at(-1);
  if (front?.isCancelable) front.cancel();
  return front !== undefined;
}
