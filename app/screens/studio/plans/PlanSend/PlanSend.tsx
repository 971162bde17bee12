import { CustomerChoice } from "@/cards/CustomerChoice/CustomerChoice";
import { toggled } from "@/cards/CustomerChoice/toggled";
import { api, screenName } from "@/common";
import type { User } from "@/common/User";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import type { Customer } from "@/net/records/Customer";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";

export interface PlanSendParams {
  data: Pick<AssetsPlan, "id">;
  user?: User;
}

interface PlanSendState {
  /** The selected customers, in the order of their selection. */
  customers: Customer[];
  /** The remark of the last attempt, which the dialog shows again. */
  remark?: string;
}

/** Sends an asset plan to customers, with a remark. */
export class PlanSend extends Screen<PlanSendParams, PlanSendState> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  constructor(props: PlanSend["props"]) {
    super(props);
    this.state = { ...this.state, customers: [] };
  }

  #openRemarkDialog(): void {
    const onConfirm = (remark: string) => {
      this.setState({ remark });
      void this.#send(remark);
    };
    this.showLightBox(screenName.LIGHT_BOX_STRATEGY_INVESTOR_SEND, { remark: this.state.remark, onConfirm });
  }

  readonly #send = this.submitOnce(async (customerMessage: string) => {
    const { customers } = this.state;
    const { success } = await this.callServer(withFallbackMessage(api.sendAssets, "发送失败"), {
      faId: this.signedIn.user.id,
      investors: customers.flatMap(({ investorId }) => investorId ?? []),
      assetsTemplateId: this.props.data.id,
      customerMessage,
    });
    if (success) this.showToast("发送成功", () => this.back());
    return success;
  });

  readonly #isChecked = ({ id }: Customer) => this.state.customers.some((ticked) => ticked.id === id);

  override renderHeader() {
    const { customers, isSaving } = this.state;
    // The dialog can't be opened during a save, because the screen couldn't close below it.
    const rightState = customers.length > 0 && !isSaving;
    return this.headerWith({ rightTitle: "确定", rightState, onPressRight: () => this.#openRemarkDialog() });
  }

  override renderBody() {
    const press = (customer: Customer) => this.setState(({ customers }) => ({ customers: toggled(customers, customer) }));
    return <CustomerChoice api={api.searchInvested} isChecked={this.#isChecked} onPress={press} />;
  }
}
