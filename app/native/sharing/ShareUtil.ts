import { UMShareModule } from "./UMShareModule";

const WX = 2;
const WX_CIRCLE = 3;

/** Shares to WeChat. */
export const ShareUtil = {
  share: UMShareModule.share,
  shareMin: UMShareModule.shareMin,

  shareImagesToFriends(text: string, pictures: Blob[]): void {
    UMShareModule.shareImages(text, pictures, WX);
  },

  shareImagesToWechatCircle(text: string, pictures: Blob[]): void {
    UMShareModule.shareImages(text, pictures, WX_CIRCLE);
  },
};
