import { api, asString } from "@/common";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen, WebView } from "@/uiKit";
import styles from "./Agreement.module.css";

/** The terms of service for advisers. */
export class Agreement extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #agreement = this.requiredQuery(() => api.getAgreementDetail({ value: 1 }));

  override renderBody() {
    const content = asString(this.#agreement.data?.content);
    if (!content) return null;
    return (
      <div className={styles.page}>
        <WebView source="infor_content" data={{ content }} scrollEnabled={false} />
      </div>
    );
  }
}
