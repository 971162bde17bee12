import { createSignal } from "@/native/createSignal";

/** If calls of one screen fail with the same text within this time, in milliseconds, the text shows only once. */
const SAME_REASON_MS = 1000;

const shownFailures = new Set<{ text: string; since: number }>();
const failureShown = createSignal<string>();

/** Records the error text that shows instead of a page or a list. Returns a function to call when the text disappears. */
export function addShownFailure(text: string): () => void {
  const failure = { text, since: Date.now() };
  shownFailures.add(failure);
  failureShown.emit(text);
  return () => void shownFailures.delete(failure);
}

/** Returns whether the same text has just appeared instead of a page or a list, so that a toast would only repeat it. */
export const isAlreadyShown = (text: string): boolean =>
  [...shownFailures].some((failure) => failure.text === text && Date.now() - failure.since < SAME_REASON_MS);

/** Calls the listener with each text that `addShownFailure` records. */
export const onFailureShown = failureShown.subscribe;
