import { delay } from "@/common/delay";
import { userStorage } from "@/storage/userStorage";

/**
 * Returns the reply, or `failure` as soon as the adviser with this token has signed out. Code that waits for the reply
 * must end before another adviser signs in, because its next request would carry the new adviser's token.
 */
export async function unlessSignedOut<Reply>(reply: Promise<Reply>, token: string | null | undefined, failure: Reply): Promise<Reply> {
  let isLate = false;
  let stop = () => {};
  const signedOut = new Promise<Reply>((resolve) => {
    stop = userStorage.onSignOut((endedToken) => {
      if (endedToken !== token) return;
      isLate = true;
      // Waits until the adviser's screens have closed, so that none of them shows the failure.
      delay(() => resolve(failure), 0);
    });
  });
  return Promise.race([reply.then((inTime) => (isLate ? signedOut : inTime)), signedOut]).finally(stop);
}
