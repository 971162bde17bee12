import { md5Utils } from "@/common/md5Utils";
import type { User } from "@/common/User";
import { storage } from "./storage";
import { userStorage } from "./userStorage";

/** The reasons for asking for the pattern that unlocks the app. */
export const gestureType = { CLOSE: "close", MODIFY: "modify", VERIFY: "verify" } as const;

/** The key of a stored flag. A sign-in sets it, so that the app doesn't ask for the pattern right after the password. */
export const HIDE_HOME_GESTURE_PASSWORD = "hide_home_gesture_password";

/** After this number of wrong patterns in a row, the adviser is signed out. */
const MAX_TRIES = 5;

interface GestureLockRecord {
  enable?: boolean;
  /** The MD5 digest of the pattern. */
  password?: string;
  /**
   * The number of wrong patterns in a row. It is stored, so that a reload doesn't reset it. Every record contains it from the
   * beginning: while the phone's storage is full, a record can't grow, and wrong patterns wouldn't be counted.
   */
  wrong?: number;
}

/** Each adviser has a record of their own, which stays after a sign-out. */
const keyOf = (adviserId: User["id"]) => `user_${adviserId}_gesture`;

async function recordKey(): Promise<string | undefined> {
  const user = await userStorage.getUser();
  return user ? keyOf(user.id) : undefined;
}

async function requiredRecordKey(): Promise<string> {
  const key = await recordKey();
  if (!key) throw new Error("登录已失效，请重新登录");
  return key;
}

/** Whether the signed-in adviser has a gesture lock on this phone. */
export async function isEnableGesture(): Promise<boolean> {
  const key = await recordKey();
  return key ? ((await storage.get<GestureLockRecord>(key))?.enable ?? false) : false;
}

/** Returns true for any pattern if the lock is off. A right one resets the number of wrong patterns. */
export async function verifyGesture(pattern: string): Promise<boolean> {
  const key = await requiredRecordKey();
  const record = await storage.get<GestureLockRecord>(key);
  if (!record?.enable) return true;
  const isRight = record.password === md5Utils.hexMD5(pattern);
  if (isRight && record.wrong) await storage.save(key, { ...record, wrong: 0 });
  return isRight;
}

/** Counts a wrong pattern, and returns the number of tries left. After the last one, the count starts again. */
export async function countWrongGesture(): Promise<number> {
  const key = await requiredRecordKey();
  const record = await storage.get<GestureLockRecord>(key);
  const wrong = (record?.wrong ?? 0) + 1;
  await storage.save(key, { ...record, wrong: wrong % MAX_TRIES });
  return MAX_TRIES - wrong;
}

/** `password` is the pattern itself. Only its digest is stored. */
export async function saveGesture({ enable, password }: { enable: boolean; password: string }): Promise<void> {
  await storage.save(await requiredRecordKey(), { enable, password: md5Utils.hexMD5(password), wrong: 0 });
}

/** Turns off the lock of the signed-in adviser, or of one who has signed out. */
export async function deleteGesture(adviserId?: User["id"]): Promise<void> {
  await storage.delete(adviserId === undefined ? await requiredRecordKey() : keyOf(adviserId));
}
