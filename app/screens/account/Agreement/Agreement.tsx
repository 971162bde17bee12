import { api, asString } from "@/common";
import { FailureView } from "@/components/EmptyView/FailureView";
import { Screen, WebView } from "@/uiKit";
import styles from "./Agreement.module.css";

/** Under which terms one may be an adviser here. */
export class Agreement extends Screen {
  static override readonly frame = { scrollEnabled: false };

  readonly #agreement = this.requiredQuery(() => api.getAgreementDetail({ value: 1 }));

  override renderBody() {
    const { data } = this.#agreement;
    if (!data) return null;
    const content = asString(data.content);
    if (!content) return <FailureView onRetry={this.#agreement.reload} />;
    return (
      <div className={styles.page}>
        <WebView source="infor_content" data={{ content }} scrollEnabled={false} />
      </div>
    );
  }
}
