/*
 * Keeps the draft of a talk in the screen's state and sends it after a confirmation. `TalkForm`
 * reports each change, which is merged into the state, and `#save` reads the state when it
 * submits. A refused save leaves the draft in place.
 */
import { type TalkDraft, TalkForm } from "@/cards/TalkForm/TalkForm";
import { api, isEmpty } from "@/common";
import { formatServerTime } from "@/common/serverTime";
import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface ClueTalkAddParams {
  /** A clue's own id, or a visitor's `wechatId`. */
  investorId?: Id;
  investorName?: string;
}

/** Records a talk with a clue or another visitor. */
export class ClueTalkAdd extends Screen<ClueTalkAddParams, TalkDraft> {
  readonly #save = this.confirmAndSubmit("确认添加该沟通记录吗?", async () => {
    // `content` is missing until the form reports a change. A chosen reminder is sent with a "T"
    // between date and time, as in 2026-03-08T14:00:00, and a missing one as null.
    const { remindTime, content = "" } = this.state;
    const { success } = await this.callServer(api.addClueInvestorTracking, {
      timeNotified: remindTime ? formatServerTime(remindTime).replace(" ", "T") : null,
      tracking: { investorId: this.props.investorId!, status: "PUBLISHED", description: content },
    });
    if (success) this.backWithToast("保存成功");
    return success;
  });

  /**
   * An undefined name means that there is no id to attach the talk to. A person whose name is
   * empty gets a space instead, which keeps the two cases apart.
   */
  override renderBody() {
    const { investorId, investorName } = this.props;
    return (
      <TalkForm
        name={isEmpty(investorId) ? undefined : investorName || " "}
        content={this.state.content}
        onChange={(change) => this.setState(change)}
        onSave={this.#save}
        hint="保存后可在线索详情页查看沟通记录"
      />
    );
  }
}
