/*
 * Offers the two choices of the settings sheet and leaves closing it to the callbacks, because
 * neither button hides it itself.
 */
import { BaseTouchable } from "@/components/baseControls";
import styles from "./WechatActionSheet.module.css";

interface Props {
  onSetWechat: () => void;
  onCancel: () => void;
}

export const WechatActionSheet = ({ onSetWechat, onCancel }: Props) => (
  <div className={styles.sheet}>
    <BaseTouchable isRow onPress={onSetWechat}>
      设置微信号
    </BaseTouchable>
    <BaseTouchable isRow onPress={onCancel}>
      取消
    </BaseTouchable>
  </div>
);
