/** So long after a tap whatever it has opened or closed may still need it. */
const REST_MS = 1000;

let restsUntil = -Infinity;
let reserved: ReturnType<typeof setTimeout> | undefined;

/** Browsers let every page act by a tap for some seconds, whatever was tapped. From here on only the next tap counts. */
export function spendTap(): void {
  endReservation();
  try {
    // Whoever hands on a right that takes a tap has used the tap up.
    window.postMessage("", { targetOrigin: location.origin, delegate: "fullscreen" } as WindowPostMessageOptions);
    // Safari knows no such rights. There it is used up by opening the choices of a field, and this one has none to show.
    if (activation()?.isActive) document.createElement("input").showPicker();
  } catch {
    // There is none left, or no way to use it up.
  }
  restsUntil = activation()?.isActive ? performance.now() + REST_MS : -Infinity;
}

/** For now the last tap counts for the app alone, and then for nobody. */
export function reserveTap(): void {
  // The timer may be late, and until then the tap isn't used up.
  restsUntil = Infinity;
  clearTimeout(reserved);
  reserved = setTimeout(spendTap, REST_MS);
}

/** The page from which taps were kept is gone, and the next tap may be meant for another one. */
export function releaseTap(): void {
  if (reserved !== undefined) restsUntil = -Infinity;
  endReservation();
}

function endReservation(): void {
  clearTimeout(reserved);
  reserved = undefined;
}

/** Whether a page may act by a tap: one a moment ago, as far as the browser tells. */
export const isTapFresh = (): boolean => activation()?.isActive !== false && performance.now() >= restsUntil;

const activation = () => (navigator as Partial<Navigator>).userActivation;
