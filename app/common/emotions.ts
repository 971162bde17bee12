import { emotionCodes } from "./emotionCodes";
import { emotionPictures } from "./images/emotionPictures";

/** The picture of each emoticon, in the order of the picker. */
export const EMOTIONS_ZHCN: Readonly<Record<string, string>> = Object.fromEntries(
  emotionCodes.map((code, index) => [code, emotionPictures[index]!]),
);
