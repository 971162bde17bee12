import { chooseFile } from "./chooseFile";
import { cropPicture } from "./cropDialog";
import { element } from "./element";

interface PickOptions {
  from: "camera" | "album";
  /** From 0 to 100. */
  quality?: number;
}

export interface PickedPicture {
  /** Ends in "/" and the picture's file name. */
  uri: string;
}

export const imagePicker = {
  /** One picture, cut to a square by the adviser. Answers an empty list when they give up; rejects for a file that is no picture. */
  async pick({ from, quality = 90 }: PickOptions): Promise<PickedPicture[]> {
    const file = await chooseFile({ accept: "image/*", ...(from === "camera" && { capture: "environment" }) });
    if (!file) return [];
    const address = URL.createObjectURL(file);
    try {
      const cut = await cropPicture(await load(address), quality);
      // A picture's own address has no name in it; what follows "#" leads nowhere else.
      return cut ? [{ uri: `${URL.createObjectURL(cut)}#/${file.name.replace(/(\.\w+)?$/, ".jpg")}` }] : [];
    } finally {
      URL.revokeObjectURL(address);
    }
  },
};

async function load(address: string): Promise<HTMLImageElement> {
  const picture = element("img", { src: address, alt: "", draggable: false });
  await picture.decode().catch((cause: unknown) => {
    throw new Error("图片无法读取，请换一张", { cause });
  });
  return picture;
}
