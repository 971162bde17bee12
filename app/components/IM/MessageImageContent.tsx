import { oss } from "@/common/oss";
import { RemotePicture } from "../Image/RemotePicture";
import type { RowProps } from "./RowProps";
import styles from "./MessageImageContent.module.css";

const SIDE = 200;

/** A picture given by its address. It shows whole, in a place that is there before it. */
export function MessageImageContent({ mediaPath }: Pick<RowProps, "mediaPath">) {
  const address = mediaPath ? oss.resize({ uri: mediaPath, h: SIDE, w: SIDE, m: "m_lfit" }) : "";
  return (
    <div className={styles.place}>
      <RemotePicture uri={address} alt="图片" resizeMode="contain" className={styles.picture} />
    </div>
  );
}
