import { type TalkDraft, TalkForm } from "@/cards/TalkForm/TalkForm";
import { api, isEmpty, pattern } from "@/common";
import type { Id } from "@/net/records/Id";
import { telling } from "@/net/telling";
import { Screen } from "@/uiKit";

export interface ClueTalkAddParams {
  /** A clue's own id, or a visitor's `wechatId`. */
  investorId?: Id;
  investorName?: string;
  /** Told once the record is stored. */
  refreshCustomerCommunication?: () => void;
}

/** Notes down a talk with a visitor, who may already be a clue. */
export class ClueTalkAdd extends Screen<ClueTalkAddParams, TalkDraft> {
  readonly #add = telling(api.addClueInvestorTracking, () => this.props.refreshCustomerCommunication?.());

  readonly #save = this.onceConfirmed("确认添加该沟通记录吗?", async () => {
    const { remindTime, content = "" } = this.state;
    const { success } = await this.askServer(this.#add, {
      timeNotified: remindTime ? pattern(remindTime, "yyyy-MM-ddThh:mm:ss") : null,
      tracking: { investorId: this.props.investorId!, status: "PUBLISHED", description: content },
    });
    if (success) this.back();
    return success;
  });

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
