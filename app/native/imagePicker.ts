import { chooseFile, chooseFiles } from "./chooseFile";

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
}

/** Of a cut picture, in pixels. */
const LONGEST_SIDE = 1024;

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
      const cut = await cropInDialog(cropping, { quality, largest: LONGEST_SIDE });
      return cut ? [picked(cut, file)] : [];
    } finally {
      cropping.forget();
    }
  },

  /** The first of the chosen pictures that can be read, each of them whole. `notice` says why others are missing. */
  async takeWhole(files: readonly File[], most = Infinity): Promise<{ pictures: PickedPicture[]; notice?: string }> {
    const { wholePicture } = await import("./wholePicture");
    const pictures: PickedPicture[] = [];
    let unreadable = 0;
    for (const file of files) {
      if (pictures.length >= most) return { pictures, notice: `最多还能添加${most}张，已添加前${most}张` };
      // One after the other: several large photos at once are more than some phones can hold.
      // oxlint-disable-next-line no-await-in-loop
      const whole = await wholePicture(file).catch(() => undefined);
      if (whole) pictures.push(picked(whole, file));
      else unreadable += 1;
    }
    return { pictures, notice: unreadable ? `有${unreadable}张图片无法读取，请换一张` : undefined };
  },
};

const picked = (jpeg: Blob, { name }: File): PickedPicture => ({
  uri: URL.createObjectURL(jpeg),
  name: name.replace(/(\.\w+)?$/, ".jpg"),
});
