/*
 * Lists the details of a card and runs a row's action on its text. Rows without an action get no
 * button.
 */
import { BaseTouchable } from "@/components/baseControls";
import { clipboard } from "@/native/clipboard";
import { linking } from "@/native/linking";
import type { DetailRow } from "./contactRows";
import styles from "./CardDetails.module.css";

interface Props {
  rows: readonly DetailRow[];
  toast?: (text: string) => void;
}

/** The details on a business card, with buttons to dial or copy them. */
export function DetailRows({ rows, toast }: Props) {
  // The keys are the labels in `DetailRow`, so a button's label also finds its handler.
  const act = {
    // "138 0013 8000" is dialled as `tel:13800138000`.
    拨打: (text: string) => linking.open(`tel:${text.replaceAll(" ", "")}`),
    复制: async (text: string) => {
      // The message waits for the result, because copying can fail.
      const isCopied = await clipboard.setString(text);
      toast?.(isCopied ? "复制成功" : "复制失败");
    },
  };
  return (
    <dl className={styles.rows}>
      {rows.map(({ title, text, action }) => (
        <div key={title}>
          <dt>{title}</dt>
          <dd>{text}</dd>
          {action && (
            <BaseTouchable aria-label={`${action}${title}`} onPress={() => void act[action](text)}>
              {action}
            </BaseTouchable>
          )}
        </div>
      ))}
    </dl>
  );
}
