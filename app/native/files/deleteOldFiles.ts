import { keyValueStore } from "../keyValueStore";

const key = "tavix.files.deleted";

/** Deletes the copies of shared pictures that earlier versions have stored. They may take up gigabytes. */
export async function deleteOldFiles(): Promise<void> {
  if (!window.indexedDB || (await keyValueStore.get(key))) return;
  const deletion = indexedDB.deleteDatabase("tavix");
  // If another tab still runs an earlier version, the deletion waits until that tab closes.
  deletion.addEventListener("success", () => void keyValueStore.set(key, "1").catch(() => {}));
}
