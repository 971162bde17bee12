import { image } from "@/common";
import { ButtonGroup } from "@/components/ButtonGroup/ButtonGroup";
import { Overlay } from "@/components/Overlay/Overlay";
import styles from "./WechatDialog.module.css";

interface Props {
  isOpen: boolean;
  /** True if a text was copied to the clipboard, too. */
  hasText: boolean;
  onClose: () => void;
  onOpenWechat: () => void;
}

/**
 * Offers to open WeChat, where the adviser creates the post from the saved pictures and the copied text. The dialog stays
 * open until the adviser closes it.
 */
export const WechatDialog = ({ isOpen, hasText, onClose, onOpenWechat }: Props) => (
  <Overlay isOpen={isOpen} onDismiss={onClose} place="top" fades maskOpacity={0.4} label="去朋友圈分享">
    <div className={styles.dialog}>
      <h2>去朋友圈分享</h2>
      <ul>
        {[hasText && "文字已自动复制", "图片已下载至手机"].map(
          (done) =>
            done && (
              <li key={done}>
                <img src={image.leads.complete} alt="" />
                {done}
              </li>
            ),
        )}
      </ul>
      <ButtonGroup data={{ left: { name: "取消", onPress: onClose }, right: { name: "打开朋友圈", onPress: onOpenWechat } }} />
    </div>
  </Overlay>
);
