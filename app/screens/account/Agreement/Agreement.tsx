/*
 * Loads the agreement through a query held by the screen and shows its content in a web view. The
 * body stays empty until there is data.
 */
import { api, asString } from "@/common";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen, WebView } from "@/uiKit";
import styles from "./Agreement.module.css";

/** The terms of service for advisers. */
export class Agreement extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #agreement = this.requiredQuery(() => api.getAgreementDetail({ value: 1 }));

  override renderBody() {
    const { data } = this.#agreement;
    if (!data) return null;
    // Empty content becomes a dash, so that a successful load doesn't leave a blank page.
    const content = asString(data.content) || "-";
    return (
      <div className={styles.page}>
        <WebView source="infor_content" data={{ content }} scrollEnabled={false} />
      </div>
    );
  }
}
