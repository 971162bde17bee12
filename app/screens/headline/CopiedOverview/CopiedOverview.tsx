/*
 * Shows a success card with the paper's date and the titles of its items. Everything comes from
 * the parameters, and nothing is copied here, so the text must be on the clipboard before this
 * screen opens.
 */
import { convertDate, image } from "@/common";
import type { HeadlineItem } from "@/net/records/Headline";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import styles from "./CopiedOverview.module.css";

export interface CopiedOverviewParams {
  /**
   * Listed in this order. The ids serve as React keys, so they must be unique.
   */
  data: readonly HeadlineItem[];
  /** The day of the paper, "YYYY-MM-DD". */
  day: string;
}

/** Confirms that the paper's overview has been copied. */
export class CopiedOverview extends Screen<CopiedOverviewParams> {
  static override readonly screenOptions: ScreenOptions = { showHeader: false };

  /**
   * The card takes up the screen without a header, in line with `showHeader` above.
   */
  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <section className={styles.card}>
        <img src={image.leads.headline.icSuccess} alt="" />
        <h2>复制成功</h2>
        <small>分享朋友圈时长按粘贴即可</small>
        <p>{convertDate(this.props.day, "MMDD")} 一眼打尽全球财经</p>
        <ol>
          {this.props.data.map(({ id, title }) => (
            <li key={id}>
              <span data-lines={1}>{title}</span>
            </li>
          ))}
        </ol>
      </section>
    );
  }
}
