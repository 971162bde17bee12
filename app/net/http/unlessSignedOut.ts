import { delay } from "@/common/delay";
import { userStorage } from "@/storage/userStorage";

/**
 * Returns the reply, or `answer` as soon as the adviser with this token has signed out. Work that waits for the reply
 * then ends before anybody else signs in: its next request would carry the new adviser's token.
 */
export async function unlessSignedOut<Reply>(reply: Promise<Reply>, token: string | null | undefined, answer: Reply): Promise<Reply> {
  let isLate = false;
  let stop = () => {};
  const signedOut = new Promise<Reply>((resolve) => {
    stop = userStorage.onSignOut((ended) => {
      if (ended !== token) return;
      isLate = true;
      // By then the adviser's screens have closed and show no error.
      delay(() => resolve(answer), 0);
    });
  });
  return Promise.race([reply.then((inTime) => (isLate ? signedOut : inTime)), signedOut]).finally(stop);
}
