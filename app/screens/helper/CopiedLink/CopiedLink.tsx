import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { Button } from "@/uiKit";
import styles from "./CopiedLink.module.css";

export interface CopiedLinkParams {
  /** The link on the phone's clipboard. */
  uri: string;
  /** Opens the article in the editor, and closes this dialog. */
  callback?: () => void;
}

const { wechat, close } = image.leads.helper;

/** A dialog that offers to edit a WeChat article, after the adviser has copied its link. */
export function CopiedLink({ uri, callback, navigator }: ScreenProps & CopiedLinkParams) {
  return (
    <section className={styles.box}>
      <img src={wechat} alt="" className={styles.sign} />
      <h2>检测到微信文章链接</h2>
      <p data-lines={1}>{uri}</p>
      <Button onPress={callback}>前往【转发助手】编辑</Button>
      <BaseTouchable className={styles.close} aria-label="关闭" onPress={() => navigator?.dismissLightBox()}>
        <img src={close} alt="" />
      </BaseTouchable>
    </section>
  );
}
