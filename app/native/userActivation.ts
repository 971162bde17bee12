/** So long after a tap whatever it has opened or closed may still need it. */
const REST_MS = 1000;

/** The time until which no page may act by a tap. */
let ignoredUntil = -Infinity;
let reservation: ReturnType<typeof setTimeout> | undefined;

/** Browsers let every page act by a tap for some seconds, whatever was tapped. From here on only the next tap counts. */
export function consumeUserActivation(): void {
  endReservation();
  try {
    // Whoever hands on a right that takes a tap has used the tap up.
    window.postMessage("", { targetOrigin: location.origin, delegate: "fullscreen" } as WindowPostMessageOptions);
    // Safari knows no such rights. There it is used up by opening the choices of a field, and this one has none to show.
    if (activation()?.isActive) document.createElement("input").showPicker();
  } catch {
    // There is none left, or no way to use it up.
  }
  ignoredUntil = activation()?.isActive ? performance.now() + REST_MS : -Infinity;
}

/** For now the last tap counts for the app alone, and then for nobody. */
export function reserveUserActivation(): void {
  // The timer may be late, and until then the tap isn't used up.
  ignoredUntil = Infinity;
  clearTimeout(reservation);
  reservation = setTimeout(consumeUserActivation, REST_MS);
}

/** Ends the reservation, as the next tap may be meant for another page. Call it when the page that had to wait is gone. */
export function releaseUserActivation(): void {
  if (reservation !== undefined) ignoredUntil = -Infinity;
  endReservation();
}

function endReservation(): void {
  clearTimeout(reservation);
  reservation = undefined;
}

/** Whether a page may act by a tap: one a moment ago, as far as the browser tells. */
export const hasUserActivation = (): boolean => activation()?.isActive !== false && performance.now() >= ignoredUntil;

const activation = () => (navigator as Partial<Navigator>).userActivation;
