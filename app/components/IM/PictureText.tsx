import { screenPictures } from "@/common/images/screenPictures";
import { isLinkMsgText } from "@/common/objectUtils/chatTexts";
import { oss } from "@/common/oss";
import { RemotePicture } from "../Image/RemotePicture";
import type { RowProps } from "./RowProps";
import styles from "./PictureText.module.css";

const SIDE = 100;

interface Props extends Pick<RowProps, "imageUploadStatus"> {
  /** The web address of the picture, or the address of its copy on the phone. */
  address: string;
}

/** A picture sent as a text such as "[!address]", cropped to a small square. */
export function PictureText({ address: uri, imageUploadStatus }: Props) {
  const address = isLinkMsgText(uri) ? oss.resize({ uri, h: SIDE, w: SIDE }) : uri;
  return (
    <div className={styles.picture}>
      {/* `MessageBubble` handles the presses of this button. */}
      <button type="button" aria-label="查看图片">
        <RemotePicture uri={address} />
      </button>
      {imageUploadStatus === "failed" && <img src={screenPictures.chat.fail} alt="图片上传失败" />}
    </div>
  );
}
