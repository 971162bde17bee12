import { keyValueStore } from "../keyValueStore";

const key = "tavix.files.deleted";

/** Deletes the pictures that earlier versions stored whenever one was shared. They may take up gigabytes. */
export async function deleteOldFiles(): Promise<void> {
  if (!window.indexedDB || (await keyValueStore.get(key))) return;
  const deletion = indexedDB.deleteDatabase("tavix");
  // A tab that still runs such a version delays this until it closes.
  deletion.addEventListener("success", () => void keyValueStore.set(key, "1").catch(() => {}));
}
