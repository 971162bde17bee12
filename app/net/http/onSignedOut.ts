import { createSignal } from "@/native/createSignal";
import { userStorage } from "@/storage/userStorage";

const signedOut = createSignal();

/** Calls the listener when the platform no longer accepts the stored token. */
export const onSignedOut = signedOut.subscribe;

/**
 * Reports the sign-out, unless the token has been replaced: a late reply to an earlier session must not sign out the adviser
 * who has signed in since.
 */
export async function signOutIfCurrent(token: string | null): Promise<void> {
  if (token !== (await userStorage.getUserToken())) return;
  signedOut.emit();
}
