import { screenPictures } from "@/common/images/screenPictures";
import { imgAddressOf, isLinkMsgText } from "@/common/objectUtils/chatTexts";
import { oss } from "@/common/oss";
import { RemotePicture } from "../Image/RemotePicture";
import type { RowProps } from "./RowProps";
import { useAddressToShow } from "./useAddressToShow";
import styles from "./PictureText.module.css";

const SIDE = 100;

function smallPicture(text: string): string {
  const uri = imgAddressOf(text);
  return isLinkMsgText(uri) ? oss.resize({ uri, h: SIDE, w: SIDE }) : uri;
}

/** The picture that a text such as "[!address]" names. */
export function PictureText(row: RowProps) {
  const address = useAddressToShow(smallPicture(row.msgText));
  return (
    <div className={styles.picture}>
      {/* Its press is the bubble's. */}
      <button type="button" aria-label="查看图片">
        <RemotePicture uri={address} />
      </button>
      {row.imageUploadStatus === "failed" && <img src={screenPictures.chat.fail} alt="图片上传失败" />}
    </div>
  );
}
