import type { User } from "@/common/User";
import type { SharedCode } from "@/screen/services/CurrentCode";
import type { CodeTarget } from "./posterOptions";
import styles from "./PosterFooter.module.css";

const captions: Record<CodeTarget, string> = { product: "长按查看产品详情", card: "长按识别我的名片" };

interface PosterFooterProps {
  /** The adviser whose name and phone number are shown. */
  adviser?: Pick<User, "name" | "mobile">;
  target?: CodeTarget;
  /** Missing while it loads. Its place stays empty until then. */
  code?: SharedCode;
}

/** The white band below a poster's picture. */
export function PosterFooter({ adviser, target, code }: PosterFooterProps) {
  const caption = target && <span style={{ visibility: code ? undefined : "hidden" }}>{captions[target]}</span>;
  return (
    <div className={styles.footer}>
      {target && (
        <div className={styles.code}>
          {code ? <img src={code.picture} alt="二维码" /> : <i />}
          {!adviser && caption}
        </div>
      )}
      {adviser && (
        <div className={styles.adviser}>
          <b data-lines={1}>{adviser.name || "-"}</b>
          <span>{adviser.mobile || "-"}</span>
          {caption}
        </div>
      )}
    </div>
  );
}
