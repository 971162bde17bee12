import { oss } from "@/common/oss";
import { RemotePicture } from "../Image/RemotePicture";
import type { RowProps } from "./RowProps";
import styles from "./MessageImageContent.module.css";

const SIDE = 200;

/** A picture that isn't cropped. Its space is reserved before it has loaded. */
export function MessageImageContent({ mediaPath }: Pick<RowProps, "mediaPath">) {
  const address = mediaPath ? oss.resize({ uri: mediaPath, h: SIDE, w: SIDE, m: "m_lfit" }) : "";
  return (
    <div className={styles.place}>
      <RemotePicture uri={address} alt="图片" resizeMode="contain" className={styles.picture} />
    </div>
  );
}
