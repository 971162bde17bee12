import { network } from "@/native/network";

const missing = new Set<() => void>();

/** Asks once more for every picture that shows a sign in its place. */
export function fetchMissingPictures(): void {
  for (const fetchAgain of missing) fetchAgain();
}

/** Calls back whenever a picture that couldn't be had may be had now. Answers how to stop. */
export function onAnotherChance(fetchAgain: () => void): () => void {
  missing.add(fetchAgain);
  const stop = network.onReturn(fetchAgain);
  return () => {
    missing.delete(fetchAgain);
    stop();
  };
}
