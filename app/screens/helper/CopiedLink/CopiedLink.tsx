import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { Button } from "@/uiKit";
import styles from "./CopiedLink.module.css";

export interface CopiedLinkParams {
  /** The link that the phone's clipboard holds. */
  uri: string;
  /** Takes the adviser to the editor, and closes the box. */
  callback?: () => void;
}

const { wechat, close } = image.leads.helper;

/** Stands in a light box, and offers to make the article that the adviser has copied a page of their own. */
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
