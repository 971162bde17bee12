import { api, textOf } from "@/common";
import { Screen, WebView } from "@/uiKit";
import styles from "./Agreement.module.css";

/** Under which terms one may be an adviser here. */
export class Agreement extends Screen<{}, { content?: string }> {
  static override readonly frame = { scrollEnabled: false };

  override componentDidMount(): void {
    super.componentDidMount();
    void this.getAgreementDetail();
  }

  async getAgreementDetail(): Promise<void> {
    const { data } = await this.untilLoaded(api.getAgreementDetail, { value: 1 });
    const content = textOf(data?.content);
    if (content) this.setState({ content });
    else this.showFailure(undefined, () => void this.getAgreementDetail());
  }

  override renderBody() {
    const { content } = this.state;
    if (!content) return null;
    return (
      <div className={styles.page}>
        <WebView source="infor_content" data={{ content }} scrollEnabled={false} />
      </div>
    );
  }
}
