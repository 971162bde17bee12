import { enumType, image, asString } from "@/common";

const { pdf, audio, img, video } = enumType.fileType;
const { transaction } = image.service;

/** A file belongs to the first kind for which its name contains one of the `texts`. Upper and lower case are distinguished. */
const kinds = [
  { fileType: pdf, icon: transaction.pdf, texts: ["pdf", "PDF"] },
  { fileType: audio, icon: transaction.audio, texts: ["mp3"] },
  { fileType: img, icon: transaction.picture, texts: ["bmp", "jpg", "jpeg", "png"] },
  {
    fileType: video,
    icon: transaction.video,
    texts: ["mp4", "avi", "mov", "wmv", "asf", "navi", "3gp", "mkv", "f4v", "rmvb", "webm", "flv"],
  },
];

/** Returns undefined for a file that the app can't show. */
export const materialKind = (name?: string) => kinds.find(({ texts }) => texts.some((text) => asString(name)?.includes(text)));
