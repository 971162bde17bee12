/*
 * Shows the facts of an affairs order above an editable remark and sends the remark with the
 * order's number. Typing updates `memo` in the state, and the button runs `#save`, which asks for
 * confirmation before it calls the server. A success shows a toast and goes back; a failure keeps
 * the typed text so that it can be sent again.
 */
import { api } from "@/common";
import type { ReadReservation } from "@/net/records/Reservation";
import { withFallbackMessage } from "@/net/withMessage";
import { Button, Card, HSpaceing, Screen } from "@/uiKit";
import styles from "../formEnd.module.css";

export interface RemarkChangeParams {
  /** An affairs order that hasn't been accepted yet. */
  appoint?: ReadReservation;
}

/** Changes the remark of an affairs order, which accepts the order at the same time. */
export class RemarkChange extends Screen<RemarkChangeParams, { memo: string }> {
  constructor(props: RemarkChange["props"]) {
    super(props);
    // Without this start value, saving an untouched screen would erase the existing remark,
    // because `#save` sends the state and not the card's text.
    this.state = { ...this.state, memo: props.appoint?.memo ?? "" };
  }

  readonly #save = this.confirmAndSubmit("确定要修改该预约单吗?", async () => {
    const { memo } = this.state;
    const { entId, id: userId } = this.signedIn.user;
    const change = { no: this.props.appoint?.no ?? "", comments: memo, entId, userId };
    const { success } = await this.callServer(withFallbackMessage(api.modifyBusinessAppoint, "修改失败"), change);
    if (success) this.showToast("修改成功", () => this.back());
    return success;
  });

  override renderBody() {
    const { appoint } = this.props;
    return (
      <>
        <Card type="info" data={{ data: appoint ? factsOf(appoint) : [] }} />
        {HSpaceing}
        <Card
          type="textarea"
          header={{ title: "备注" }}
          maxLength={50}
          data={{ value: appoint?.memo, placeholder: "请输入备注", height: 110 }}
          onChangeText={(memo) => this.setState({ memo })}
        />
        <div className={styles.end}>
          <Button onPress={this.#save}>保存&受理预约</Button>
        </div>
      </>
    );
  }
}

/**
 * `||` turns empty text into "-" as well, which `??` would let through.
 */
const factsOf = ({ no, customerInfo, productInfo }: ReadReservation) => [
  { name: "预约单号", value: no || "-" },
  { name: "客户", value: customerInfo?.name || "-" },
  { name: "手机号", value: customerInfo?.mobile || "-" },
  { name: "价格", value: productInfo?.price || "-" },
];
