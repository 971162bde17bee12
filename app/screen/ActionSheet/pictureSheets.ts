import type { PictureSource } from "@/native/pictures/imagePicker";
import type { ActionSheetContent } from "./ActionSheet";

type OnChoose = (from: PictureSource) => void;

const pictureSheet = (title: string, album: string, closeText: string) => {
  return (onChoose: OnChoose): ActionSheetContent => ({
    title,
    closeText,
    choices: [
      { name: "拍照", onPress: () => onChoose("camera") },
      { name: album, onPress: () => onChoose("album") },
    ],
  });
};

/** Returns a sheet with the camera and the album. */
export const pictureSourceSheet = pictureSheet("选择操作方式", "从手机相册选择", "完成");

/** Like `pictureSourceSheet`, with the texts for posters and insurance files. */
export const photoSourceSheet = pictureSheet("选择图片", "从照片库选择", "取消");
