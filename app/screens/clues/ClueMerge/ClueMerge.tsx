/*
 * Lets the adviser pick a customer and attach the clue to them. Pressing a row stores the customer
 * in `chosen`, which feeds the tick in the list, the question in the confirmation and the request.
 * The screen closes only if the service accepts the merge.
 */
import { CustomerChoice } from "@/cards/CustomerChoice/CustomerChoice";
import { api } from "@/common";
import { isSameId } from "@/common/isSameId";
import { BaseTouchable } from "@/components/baseControls";
import { attachClue } from "@/net/attachClue";
import type { Clue } from "@/net/records/Clue";
import type { Customer } from "@/net/records/Customer";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import styles from "./ClueMerge.module.css";

export interface ClueMergeParams {
  data: Clue;
}

interface ClueMergeState {
  /**
   * Missing until a row is pressed. Only the id for the request and the name for the question are
   * kept.
   */
  chosen?: Pick<Customer, "id" | "name">;
}

/** Merges a clue into an existing customer. */
export class ClueMerge extends Screen<ClueMergeParams, ClueMergeState> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * An arrow function keeps `this` when the list calls it, and it reads the current choice on each
   * call.
   */
  readonly #isChecked = ({ id }: Customer) => isSameId(id, this.state.chosen?.id);

  /**
   * The question is a function because this field is set up before anyone has been chosen. A plain
   * string would keep the placeholder name for good. `||` uses that placeholder for an empty name
   * too.
   */
  readonly #merge = this.confirmAndSubmit(
    () => `确认将线索“${this.props.data.nickName ?? ""}”转化到客户“${this.state.chosen?.name || "未实名"}”吗？`,
    async () => {
      const { wechatInfoId } = this.props.data;
      // Without a choice the request still goes out, with null as the customer, and the service
      // decides.
      const { success } = await this.callServer(attachClue, { wechatInfoId, customerId: this.state.chosen?.id ?? null });
      // After a refusal the screen stays open and `chosen` is unchanged, so the adviser can try
      // again.
      if (success) this.backWithToast("合并成功");
      return success;
    },
  );

  override renderBody() {
    return (
      <>
        <CustomerChoice
          api={api.listInvestor}
          placeholder="搜索客户"
          isChecked={this.#isChecked}
          ticksAtEnd
          onPress={({ id, name }) => this.setState({ chosen: { id, name } })}
        />
        <div className={styles.bar}>
          <span>线索合并到已有客户，将自动关联微信信息</span>
          <BaseTouchable onPress={() => void this.#merge()}>合并</BaseTouchable>
        </div>
      </>
    );
  }
}
