import { env } from "@/common/env";
import { storedBuilds } from "@/native/build/storedBuilds";
import { keyValueStore } from "@/native/keyValueStore";
import { physicalKey } from "./storage";

/** Deletes the values that earlier versions have stored, unless another tab runs another build, which may still need them. */
export async function deleteOlderVersions(): Promise<void> {
  if (await storedBuilds.isOtherInUse(env.commitId)) return;
  const isOlder = (key: string) => /^\d+(\.\d+)+\./.test(key) && key.localeCompare(physicalKey(""), "en", { numeric: true }) < 0;
  await Promise.all((await keyValueStore.keys()).filter(isOlder).map(keyValueStore.remove));
}
