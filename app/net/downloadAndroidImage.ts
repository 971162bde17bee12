import { global } from "@/common/global";
import { readFile } from "@/native/files/readFile";
import { savePictures } from "@/native/pictures/savePictures";
import { storage } from "@/storage/storage";

const key = global.STORAGE_GLOBAL_DOWNLOAD_IMAGE;

/** Saves a picture to the phone's downloads, once for each name. Returns its "file://" address, or null if it couldn't be saved. */
export async function downloadAndroidImage(address: string, name: string, extension = "png"): Promise<string | null> {
  const fileName = `${name}.${extension}`;
  const path = `/download/${fileName}`;
  if ((await savedPaths()).includes(path)) return `file://${path}`;
  try {
    const picture = await readFile(address);
    if (!(await savePictures([new File([picture], fileName, { type: picture.type })]))) return null;
    // The list is read again, because other pictures may have been saved meanwhile.
    await storage.trySave(key, [...(await savedPaths()), path]);
    return `file://${path}`;
  } catch {
    return null;
  }
}

async function savedPaths(): Promise<string[]> {
  return (await storage.get<string[]>(key)) ?? [];
}
