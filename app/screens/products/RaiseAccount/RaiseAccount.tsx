import { BaseTouchable } from "@/components/baseControls";
import { clipboard } from "@/native/clipboard";
import styles from "./RaiseAccount.module.css";

interface RaiseAccountProps {
  /** What the account's product shows of it, in this order. */
  rows: readonly { name: string; value?: string }[];
  productName?: string;
  /** Says whether the account was copied. */
  showToast: (text: string) => void;
}

/** An account that takes the money for a product, to be sent to a customer as text. */
export function RaiseAccount({ rows, productName = "", showToast }: RaiseAccountProps) {
  const shown = rows.map(({ name, value }) => ({ name, value: value || "-" }));
  const copy = async () => {
    const text = [productName, ...shown.map(({ name, value }) => `${name}: ${value}`)].join("\n");
    showToast((await clipboard.setString(text)) ? "复制成功" : "复制失败");
  };
  return (
    <article className={styles.account}>
      <dl>
        {shown.map(({ name, value }) => (
          <div key={name} className={styles.row}>
            <dt>{name}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      <BaseTouchable className={styles.copy} onPress={() => void copy()}>
        复制募集账号信息
      </BaseTouchable>
    </article>
  );
}
