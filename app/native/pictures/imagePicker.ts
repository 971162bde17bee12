import { chooseFile, chooseFiles } from "../files/chooseFile";
import type { PhotoCopies } from "./photoCopies";

export type PictureSource = "camera" | "album";

interface PickOptions {
  from: PictureSource;
  /** From 0 to 100. */
  quality?: number;
}

export interface PickedPicture {
  /** Valid until `revokePictures` is called. */
  uri: string;
  name: string;
  /** The address of a small copy for tiles, if there is one. */
  small?: string;
}

/** The maximum width and height of a cropped picture in pixels. */
const MAX_SIDE = 1024;

const settingsFor = (from: PictureSource) => ({ accept: "image/*", ...(from === "camera" && { capture: "environment" }) });

export const imagePicker = {
  /** Returns one picture, uncropped, or undefined if the adviser cancels. */
  choose: (from: PictureSource): Promise<File | undefined> => chooseFile(settingsFor(from)),

  /** Returns one picture from the camera, or any number from the album, because browsers can't limit the choice. */
  chooseSeveral: (from: PictureSource): Promise<File[]> => chooseFiles({ ...settingsFor(from), multiple: from === "album" }),

  /** Returns one picture that the adviser has cropped to a square, or an empty list if they cancel. Rejects if the file isn't a picture. */
  async pick({ from, quality = 90 }: PickOptions): Promise<PickedPicture[]> {
    const file = await imagePicker.choose(from);
    if (!file) return [];
    const [{ Cropping }, { cropInDialog }] = await Promise.all([import("./Cropping"), import("./cropDialog")]);
    const cropping = await Cropping.load(file);
    try {
      const cut = await cropInDialog(cropping, { quality, largest: MAX_SIDE });
      return cut ? [toPickedPicture({ whole: cut }, file)] : [];
    } finally {
      cropping.revoke();
    }
  },

  /**
   * Returns the pictures that can be read, uncropped and at most `limit` of them. If some are missing, `notice` explains why.
   * Nine large photos take some seconds, so `onPicture` gets each one as soon as it is ready.
   */
  async readPictures(
    files: readonly File[],
    limit = Infinity,
    onPicture?: (picture: PickedPicture) => void,
  ): Promise<{ pictures: PickedPicture[]; notice?: string }> {
    // Without a network, this code may fail to load.
    const code = await import("./photoCopies").catch((error: Error) => error);
    if (code instanceof Error) return { pictures: [], notice: code.message };
    const pictures: PickedPicture[] = [];
    let unreadable = 0;
    for (const file of files) {
      if (pictures.length >= limit) return { pictures, notice: `图片超出上限，仅选用了其中${limit}张` };
      // Not in parallel, because some phones don't have enough memory for several large photos.
      const copies = await code.photoCopies(file).catch(() => undefined);
      if (!copies) {
        unreadable += 1;
        continue;
      }
      const picture = toPickedPicture(copies, file);
      pictures.push(picture);
      onPicture?.(picture);
    }
    return { pictures, notice: unreadable ? `有${unreadable}张图片无法读取，请更换` : undefined };
  },
};

const toPickedPicture = ({ whole, small }: PhotoCopies, { name }: File): PickedPicture => ({
  uri: URL.createObjectURL(whole),
  name: name.replace(/(\.\w+)?$/, ".jpg"),
  ...(small && { small: URL.createObjectURL(small) }),
});

/** Frees the memory of the pictures. Their addresses become invalid. */
export function revokePictures(pictures: readonly PickedPicture[]): void {
  for (const { uri, small } of pictures) [uri, small].forEach((address) => address && URL.revokeObjectURL(address));
}
