import type { PictureSource } from "@/native/pictures/imagePicker";
import type { ActionSheetContent } from "./ActionSheet";

type Take = (from: PictureSource) => void;

const pictureSheet = (title: string, album: string, closing: string) => {
  return (take: Take): ActionSheetContent => ({
    title,
    closing,
    choices: [
      { name: "拍照", onPress: () => take("camera") },
      { name: album, onPress: () => take("album") },
    ],
  });
};

/** Asks whether to use the camera or the album. */
export const askPictureSource = pictureSheet("选择操作方式", "从手机相册选择", "完成");

/** The same with the texts for posters and insurance files. */
export const askPhotoSource = pictureSheet("选择图片", "从照片库选择", "取消");
