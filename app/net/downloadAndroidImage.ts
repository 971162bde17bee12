import { global } from "@/common/global";
import { permissions } from "@/native/permissions";
import { downloadDirectory, saveImage } from "@/native/pictures/saveImage";
import { storage } from "@/storage/storage";

const key = global.STORAGE_GLOBAL_DOWNLOAD_IMAGE;

/** Saves a picture among the phone's downloads, once for each name. Answers its "file://" address, or null when it isn't there. */
export async function downloadAndroidImage(address: string, name: string, extension = "png"): Promise<string | null> {
  if (!(await permissions.mayWriteStorage())) return null;
  const path = `${downloadDirectory}/${name}.${extension}`;
  if ((await savedPaths()).includes(path)) return `file://${path}`;
  try {
    const picture = await saveImage(address, path);
    // Read anew: others may have been saved meanwhile.
    await storage.keep(key, [...(await savedPaths()), path]);
    return picture;
  } catch {
    return null;
  }
}

async function savedPaths(): Promise<string[]> {
  return (await storage.get<string[]>(key)) ?? [];
}
