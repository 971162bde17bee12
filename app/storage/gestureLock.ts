import { storage } from "./storage";
import { userStorage } from "./userStorage";

/** Why the pattern is asked for. */
export const gestureType = { CLOSE: "close", MODIFY: "modify", VERIFY: "verify" } as const;

/** Set by a sign-in that leads into the app, so that the lock doesn't ask right after the password. */
export const HIDE_HOME_GESTURE_PASSWORD = "hide_home_gesture_password";

interface GestureLockRecord {
  enable?: boolean;
}

/** Whether the signed-in adviser has a gesture lock on this phone. */
export async function isEnableGesture(): Promise<boolean> {
  const user = await userStorage.getUser();
  if (!user) return false;
  const record = (await storage.get(`user_${user.id}_gesture`)) as GestureLockRecord | null;
  return record?.enable ?? false;
}
