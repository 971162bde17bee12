import { userStorage } from "@/storage/userStorage";

const listeners = new Set<() => void>();

/** Calls the listener when the platform no longer takes the stored token. Answers how to stop. */
export function onSignedOut(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** A late reply to an earlier session's request must not sign out the adviser who has signed in since. */
export async function signOutIfCurrent(token: string | null): Promise<void> {
  if (token !== (await userStorage.getUserToken())) return;
  for (const listener of listeners) listener();
}
