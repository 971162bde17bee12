import { localFiles } from "../files/localFiles";
import { offerFile } from "../files/offerFile";

/** Where pictures go that the adviser saves. */
export const downloadDirectory = "/download";

/**
 * Saves the picture of an address among the phone's downloads, under the last part of the path, and keeps it
 * at the path for sharing. Answers its "file://" address; rejects when the picture can't be had.
 */
export async function saveImage(address: string, path: string): Promise<string> {
  const picture = await localFiles.read(address);
  const kept = await localFiles.write(path, picture);
  offerFile(picture, path.slice(path.lastIndexOf("/") + 1));
  return kept;
}
