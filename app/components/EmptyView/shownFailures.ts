/** How far apart the calls of one screen may fail for the same reason. */
const SAME_REASON_MS = 1000;

const standing = new Set<{ text: string; since: number }>();
const listeners = new Set<(text: string) => void>();

/** Keeps in mind what a failure says in the place of a page or a list. Answers what to call when it goes. */
export function addShownFailure(text: string): () => void {
  const failure = { text, since: Date.now() };
  standing.add(failure);
  for (const listener of listeners) listener(text);
  return () => void standing.delete(failure);
}

/** Whether the adviser has just been told so, in the place of what is missing. */
export const isAlreadyShown = (text: string): boolean =>
  [...standing].some((failure) => failure.text === text && Date.now() - failure.since < SAME_REASON_MS);

/** Hears what each such failure says. Answers how to stop. */
export function onFailureShown(listener: (text: string) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
