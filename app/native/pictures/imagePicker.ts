import { chooseFile, chooseFiles } from "../files/chooseFile";
import type { PhotoCopies } from "./photoCopies";

export type PictureSource = "camera" | "album";

interface PickOptions {
  from: PictureSource;
  /** From 0 to 100. */
  quality?: number;
}

export interface PickedPicture {
  /** Good until it is revoked. */
  uri: string;
  name: string;
  /** The address of a small copy, where there is one: tiles show that. */
  small?: string;
}

/** Of a cut picture, in pixels. */
const MAX_SIDE = 1024;

const settingsFor = (from: PictureSource) => ({ accept: "image/*", ...(from === "camera" && { capture: "environment" }) });

export const imagePicker = {
  /** One picture as it is. Answers nothing when the adviser gives up. */
  choose: (from: PictureSource): Promise<File | undefined> => chooseFile(settingsFor(from)),

  /** Any number of pictures from the album, as no browser can be told how many there may be; the camera takes one. */
  chooseSeveral: (from: PictureSource): Promise<File[]> => chooseFiles({ ...settingsFor(from), multiple: from === "album" }),

  /** One picture, cut to a square by the adviser. Answers an empty list when they give up; rejects for a file that is no picture. */
  async pick({ from, quality = 90 }: PickOptions): Promise<PickedPicture[]> {
    const file = await imagePicker.choose(from);
    if (!file) return [];
    const [{ Cropping }, { cropInDialog }] = await Promise.all([import("./Cropping"), import("./cropDialog")]);
    const cropping = await Cropping.of(file);
    try {
      const cut = await cropInDialog(cropping, { quality, largest: MAX_SIDE });
      return cut ? [picked({ whole: cut }, file)] : [];
    } finally {
      cropping.forget();
    }
  },

  /**
   * The first of the chosen pictures that can be read, each of them whole. `notice` says why others are missing.
   * Nine large photos take seconds: `onPicture` gets each as soon as it is ready.
   */
  async readPictures(
    files: readonly File[],
    most = Infinity,
    onPicture?: (picture: PickedPicture) => void,
  ): Promise<{ pictures: PickedPicture[]; notice?: string }> {
    const { photoCopies } = await import("./photoCopies");
    const pictures: PickedPicture[] = [];
    let unreadable = 0;
    for (const file of files) {
      if (pictures.length >= most) return { pictures, notice: `图片超出上限，仅选用了其中${most}张` };
      // One after the other: several large photos at once are more than some phones can hold.
      // oxlint-disable-next-line no-await-in-loop
      const copies = await photoCopies(file).catch(() => undefined);
      if (!copies) {
        unreadable += 1;
        continue;
      }
      const picture = picked(copies, file);
      pictures.push(picture);
      onPicture?.(picture);
    }
    return { pictures, notice: unreadable ? `有${unreadable}张图片无法读取，请更换` : undefined };
  },
};

const picked = ({ whole, small }: PhotoCopies, { name }: File): PickedPicture => ({
  uri: URL.createObjectURL(whole),
  name: name.replace(/(\.\w+)?$/, ".jpg"),
  ...(small && { small: URL.createObjectURL(small) }),
});

/** Gives back the memory that the pictures take. */
export function revokePictures(pictures: readonly PickedPicture[]): void {
  for (const { uri, small } of pictures) [uri, small].forEach((address) => address && URL.revokeObjectURL(address));
}
