import { env } from "@/common/env";
import { storedBuilds } from "@/native/build/storedBuilds";
import { keyValueStore } from "@/native/keyValueStore";
import { physicalKey } from "./storage";

/** Deletes the values that earlier versions have stored, unless another build is still in use, which may need them. */
export async function deleteOlderVersions(): Promise<void> {
  // Keeps the values if the stored builds can't be read, because one of them may still be in use.
  if (await storedBuilds.isOtherInUse(env.commitId).catch(() => true)) return;
  const isOlder = (key: string) => /^\d+(\.\d+)+\./.test(key) && key.localeCompare(physicalKey(""), "en", { numeric: true }) < 0;
  await Promise.all((await keyValueStore.keys()).filter(isOlder).map(keyValueStore.remove));
}
