import { useState } from "react";
import { image } from "@/common";
import type { User } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { clipboard } from "@/native/clipboard";
import { linking } from "@/native/linking";
import { contactRows } from "./contactRows";
import styles from "./CardDetails.module.css";

interface Props {
  user: Partial<User>;
  toast?: (text: string) => void;
}

/** How to reach the adviser, and what they tell of themselves: to be unfolded. */
export function CardDetails({ user, toast }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const act = {
    拨打: () => linking.open(`tel:${user.mobile}`),
    复制: async (text: string) => toast?.((await clipboard.setString(text)) ? "复制成功" : "复制失败"),
  };
  return (
    <>
      <BaseTouchable className={styles.toggle} aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? "收起" : "展开更多"}
        <img src={image.leads.businessCardArrowDown} alt="" />
      </BaseTouchable>
      {isOpen && (
        <dl className={styles.rows}>
          {contactRows(user).map(({ title, text, action }) => (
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
      )}
    </>
  );
}
