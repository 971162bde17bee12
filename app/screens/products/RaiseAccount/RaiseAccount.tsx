import { BaseTouchable } from "@/components/baseControls";
import { clipboard } from "@/native/clipboard";
import styles from "./RaiseAccount.module.css";

interface RaiseAccountProps {
  rows: readonly { name: string; value?: string }[];
  productName?: string;
  /** Called with the result after copying. */
  showToast: (text: string) => void;
}

/** A bank account to which customers pay for a product. The adviser can copy it as text. */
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
