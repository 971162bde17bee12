import { screenUtil } from "@/common";
import type { User } from "@/common/User";
import styles from "./PicturePoster.module.css";

interface Props {
  /** The address of the picture. */
  picture: string;
  width: number;
  user: Pick<User, "name" | "mobile">;
  /** The picture of a scannable code that opens the adviser's page. Its place stays empty until `code` has loaded. */
  code?: string;
}

/** A picture from the moments with the adviser's name and scannable code below it. */
export const PicturePoster = ({ picture, width, user, code }: Props) => (
  <div className={styles.poster} style={{ width }}>
    <img className={styles.picture} src={picture} alt="图片" style={{ height: screenUtil.autoWidth(400) }} />
    <footer className={styles.footer}>
      {code ? <img src={code} alt="名片码" /> : <i />}
      <div>
        <b>{user.name}</b>
        <span>{user.mobile}</span>
        <span style={{ visibility: code ? undefined : "hidden" }}>点击识别 我的名片</span>
      </div>
    </footer>
  </div>
);
