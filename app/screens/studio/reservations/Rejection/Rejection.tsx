/*
 * Collects a reason and sends it to the service that handles the reservation. The button calls
 * `#press`, which stops at an empty reason with a toast and otherwise starts `#reject`, where a
 * confirmation comes before the call. A failed reply leaves the screen and its text in place for
 * another try; a success reports to `onRejected` and then goes back.
 */
import { isEmpty } from "@/common";
import type { ReadReservation } from "@/net/records/Reservation";
import { Button, Card, Screen } from "@/uiKit";
import { reservationActions } from "../reservationActions";
import { questionAbout } from "../reservationIdentity";
import styles from "../formEnd.module.css";

export interface RejectionParams {
  /** An investment or an affairs order; insurances are rejected without a reason. */
  data: ReadReservation;
  /** Called after a success, even if the screen has closed. */
  onRejected?: () => void;
}

/** Rejects a reservation with a reason. */
export class Rejection extends Screen<RejectionParams, { content: string }> {
  constructor(props: Rejection["props"]) {
    super(props);
    this.state = { ...this.state, content: "" };
  }

  #press(): void {
    if (isEmpty(this.state.content)) this.showToast("请填写拒绝原因");
    else void this.#reject();
  }

  /**
   * This initializer runs once per instance, so the question keeps the first `data`, while the
   * callback reads the props afresh for each submission.
   */
  readonly #reject = this.confirmAndSubmit(questionAbout(this.props.data, "确定要拒绝该预约单吗?"), async () => {
    const { data, onRejected } = this.props;
    const { success } = await this.callServer(reservationActions(data).reject, data, this.signedIn.user, this.state.content);
    if (!success) return false;
    onRejected?.();
    this.backWithToast("拒绝成功");
    return true;
  });

  override renderBody() {
    return (
      <>
        <Card
          type="textarea"
          maxLength={200}
          data={{ placeholder: "请填写拒绝原因", height: 170, visibleWordCount: true }}
          onChangeText={(content) => this.setState({ content })}
        />
        <div className={styles.end}>
          <Button theme="light" danger onPress={() => this.#press()}>
            拒绝
          </Button>
        </div>
      </>
    );
  }
}
