/**
 * The time for which a tap stays reserved for the app. For example, the chosen action of a sheet may need the tap after the
 * sheet has closed.
 */
const RESERVATION_MS = 1000;

/** Until this time, iframes may not use any tap. */
let ignoredUntil = -Infinity;
let reservation: ReturnType<typeof setTimeout> | undefined;

/** Uses up the last tap, so that iframes can't use it. Browsers would let them do so for some seconds, even after a tap elsewhere. */
export function consumeUserActivation(): void {
  endReservation();
  try {
    // Delegating a permission that requires a tap uses up the tap.
    window.postMessage("", { targetOrigin: location.origin, delegate: "fullscreen" } as WindowPostMessageOptions);
    // Safari can't delegate permissions. There `showPicker` uses up the tap, and shows nothing for a text field.
    if (activation()?.isActive) document.createElement("input").showPicker();
  } catch {
    // There is no tap left, or no way to use it up.
  }
  ignoredUntil = activation()?.isActive ? performance.now() + RESERVATION_MS : -Infinity;
}

/** Reserves the last tap for the app, and uses it up a moment later. */
export function reserveUserActivation(): void {
  // The reservation has no fixed end, because the timer may be late. `consumeUserActivation` ends it.
  ignoredUntil = Infinity;
  clearTimeout(reservation);
  reservation = setTimeout(consumeUserActivation, RESERVATION_MS);
}

/** Ends the reservation. Call it when the iframe is closed or covered, because the next tap may be meant for another iframe. */
export function releaseUserActivation(): void {
  if (reservation !== undefined) ignoredUntil = -Infinity;
  endReservation();
}

function endReservation(): void {
  clearTimeout(reservation);
  reservation = undefined;
}

/** Returns whether iframes may use the last tap. Assumes a recent tap in browsers that don't report taps. */
export const hasUserActivation = (): boolean => activation()?.isActive !== false && performance.now() >= ignoredUntil;

const activation = () => (navigator as Partial<Navigator>).userActivation;
