import type { User } from "@/common/User";
import type { SharedCode } from "@/screen/services/CurrentCode";
import styles from "./CardStrip.module.css";

export interface PosterCard {
  adviser: Pick<User, "name" | "mobile" | "independent">;
  /** Missing until it has loaded. Its place stays empty until then. */
  code?: SharedCode;
}

/** The adviser's name and phone number, with a scannable code that opens the adviser's page. */
export function CardStrip({ adviser: { name, mobile, independent }, code }: PosterCard) {
  return (
    <div className={styles.strip} data-independent={independent ? "" : undefined}>
      {code ? <img className={styles.code} src={code.picture} alt="名片码" /> : <i className={styles.code} />}
      <div className={styles.adviser}>
        <b data-lines={1}>{name}</b>
        <span>{mobile}</span>
        {!independent && <small style={{ visibility: code ? undefined : "hidden" }}>点击识别 我的名片</small>}
      </div>
    </div>
  );
}
