import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import styles from "./WechatDialog.module.css";

/** Asks whether the adviser wants to set a WeChat id, because there is none to send yet. */
export function WechatDialog({ onAnswer }: { onAnswer: (isWanted: boolean) => void }) {
  return (
    <div className={styles.dialog}>
      <h2>发送微信账号</h2>
      <p>请您先设置微信账号</p>
      <div className={styles.buttons}>
        <BaseTouchable onPress={() => onAnswer(false)}>取消</BaseTouchable>
        <BaseTouchable className={styles.main} onPress={() => onAnswer(true)}>
          去设置
        </BaseTouchable>
      </div>
    </div>
  );
}
