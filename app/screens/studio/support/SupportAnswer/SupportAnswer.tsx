import { Screen, WebView } from "@/uiKit";
import styles from "./SupportAnswer.module.css";

export interface SupportAnswerParams {
  /** HTML. */
  answer: string;
}

/** Shows the answer to one of the common questions. */
export class SupportAnswer extends Screen<SupportAnswerParams> {
  override renderBody() {
    return (
      <div className={styles.page}>
        <WebView data={{ content: this.props.answer }} scrollEnabled={false} />
      </div>
    );
  }
}
