import { chooseFile } from "./chooseFile";

export type PictureSource = "camera" | "album";

interface PickOptions {
  from: PictureSource;
  /** From 0 to 100. */
  quality?: number;
}

export interface PickedPicture {
  /** Ends in "/" and the picture's file name. */
  uri: string;
}

/** Of a cut picture, in pixels. */
const LONGEST_SIDE = 1024;

export const imagePicker = {
  /** One picture as it is. Answers nothing when the adviser gives up. */
  choose: (from: PictureSource): Promise<File | undefined> =>
    chooseFile({ accept: "image/*", ...(from === "camera" && { capture: "environment" }) }),

  /** One picture, cut to a square by the adviser. Answers an empty list when they give up; rejects for a file that is no picture. */
  async pick({ from, quality = 90 }: PickOptions): Promise<PickedPicture[]> {
    const file = await imagePicker.choose(from);
    if (!file) return [];
    const [{ Cropping }, { cropInDialog }] = await Promise.all([import("./Cropping"), import("./cropDialog")]);
    const cropping = await Cropping.of(file);
    try {
      const cut = await cropInDialog(cropping, { quality, largest: LONGEST_SIDE });
      // A picture's own address has no name in it; what follows "#" leads nowhere else.
      return cut ? [{ uri: `${URL.createObjectURL(cut)}#/${file.name.replace(/(\.\w+)?$/, ".jpg")}` }] : [];
    } finally {
      cropping.forget();
    }
  },
};
