import { userStorage } from "@/common";
import type { User } from "@/common/User";
import type { Screen } from "@/uiKit";
import { storeOrShowError } from "./storeOrShowError";

/** Stores the adviser who has just signed in. If the phone's storage is full, shows an error and returns false. */
export const storeAdviser = (screen: Pick<Screen, "showToast">, user: User): Promise<boolean> =>
  storeOrShowError(screen, userStorage.saveUser(user));
