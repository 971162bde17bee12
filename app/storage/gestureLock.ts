import { md5Utils } from "@/common/md5Utils";
import { storage } from "./storage";
import { userStorage } from "./userStorage";

/** Why the pattern is asked for. */
export const gestureType = { CLOSE: "close", MODIFY: "modify", VERIFY: "verify" } as const;

/** Set by a sign-in that leads into the app, so that the lock doesn't ask right after the password. */
export const HIDE_HOME_GESTURE_PASSWORD = "hide_home_gesture_password";

/** The last of so many wrong patterns in a row signs the adviser out. */
const TRIES = 5;

interface GestureLockRecord {
  enable?: boolean;
  /** The pattern's digest. */
  password?: string;
  /**
   * Wrong patterns in a row. They are kept here because a reload would give new tries otherwise, and from the
   * beginning because a full phone still takes a record that doesn't grow.
   */
  wrong?: number;
}

/** The record belongs to the adviser and outlives a sign-out. */
async function recordKey(): Promise<string | undefined> {
  const user = await userStorage.getUser();
  return user ? `user_${user.id}_gesture` : undefined;
}

async function ownKey(): Promise<string> {
  const key = await recordKey();
  if (!key) throw new Error("登录已失效，请重新登录");
  return key;
}

/** Whether the signed-in adviser has a gesture lock on this phone. */
export async function isEnableGesture(): Promise<boolean> {
  const key = await recordKey();
  return key ? ((await storage.get<GestureLockRecord>(key))?.enable ?? false) : false;
}

/** Any pattern is right while the lock is off. A right one gives back all tries. */
export async function verifyGesture(pattern: string): Promise<boolean> {
  const key = await ownKey();
  const record = await storage.get<GestureLockRecord>(key);
  if (!record?.enable) return true;
  const isRight = record.password === md5Utils.hexMD5(pattern);
  if (isRight && record.wrong) await storage.save(key, { ...record, wrong: 0 });
  return isRight;
}

/** Counts a wrong pattern and answers how many tries are left. After none, the next sign-in begins with all. */
export async function countWrongGesture(): Promise<number> {
  const key = await ownKey();
  const record = await storage.get<GestureLockRecord>(key);
  const wrong = (record?.wrong ?? 0) + 1;
  await storage.save(key, { ...record, wrong: wrong % TRIES });
  return TRIES - wrong;
}

/** Takes the pattern itself; only its digest is stored. */
export async function saveGesture({ enable, password }: { enable: boolean; password: string }): Promise<void> {
  await storage.save(await ownKey(), { enable, password: md5Utils.hexMD5(password), wrong: 0 });
}

export async function deleteGesture(): Promise<void> {
  await storage.delete(await ownKey());
}
