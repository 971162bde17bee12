import { image } from "@/common";
import { Screen } from "@/uiKit";
import styles from "./ClueGuide.module.css";

/** A guide to winning clues, which is a single tall picture. */
export class ClueGuide extends Screen {
  override renderBody() {
    return <img className={styles.guide} src={image.leads.marketingClueGuide} alt="分享内容，看到谁看过，转为客户" />;
  }
}
