import { global } from "@/common/global";
import { permissions } from "@/native/permissions";
import { downloadDirectory, saveImage } from "@/native/saveImage";
import { storage } from "@/storage/storage";

const key = global.STORAGE_GLOBAL_DOWNLOAD_IMAGE;

/** Saves a picture among the phone's downloads, once for each name. Answers its "file://" address, or null when it isn't there. */
export async function downloadAndroidImage(address: string, name: string, extension = "png"): Promise<string | null> {
  if (!(await permissions.mayWriteStorage())) return null;
  const path = `${downloadDirectory}/${name}.${extension}`;
  const saved = (await storage.get<string[]>(key)) ?? [];
  if (saved.includes(path)) return `file://${path}`;
  try {
    const picture = await saveImage(address, path);
    await storage.save(key, [...saved, path]);
    return picture;
  } catch {
    return null;
  }
}
