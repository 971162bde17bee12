import { type TalkDraft, TalkForm } from "@/cards/TalkForm/TalkForm";
import { api, isEmpty, screenName } from "@/common";
import { Screen } from "@/uiKit";

export interface TrackingAddParams {
  /** If it is missing, the adviser chooses the customer. */
  customerId?: number;
  customerName?: string;
}

type TrackingAddState = TalkDraft & Pick<TrackingAddParams, "customerId" | "customerName">;

/** The form for a note on a talk with a customer. */
export class TrackingAdd extends Screen<TrackingAddParams, TrackingAddState> {
  constructor(props: TrackingAdd["props"]) {
    super(props);
    const { customerId, customerName } = props;
    this.state = { ...this.state, customerId, customerName };
  }

  readonly #pickCustomer = () =>
    this.pushModal(screenName.INVESTOR_LIST, {
      api: api.listInvestor,
      id: this.state.customerId,
      callBack: ({ id, name }) => this.setState({ customerId: id, customerName: name }),
    });

  readonly #save = this.confirmAndSubmit("确认添加该沟通记录吗?", async () => {
    const { customerId, time, remindTime, content = "" } = this.state;
    const { success } = await this.callServer(api.addCommunicationV2, {
      customerId: customerId!,
      communicationTime: time?.getTime() ?? null,
      remindTime: remindTime?.getTime() ?? null,
      communicationContent: content,
    });
    if (success) this.backWithToast("保存成功");
    return success;
  });

  override renderBody() {
    const { customerId, customerName, content } = this.state;
    return (
      <TalkForm
        name={isEmpty(customerId) ? undefined : customerName || "未实名"}
        onPickCustomer={this.props.customerId === undefined ? this.#pickCustomer : undefined}
        asksTime
        content={content}
        onChange={(change) => this.setState(change)}
        onSave={this.#save}
        hint="保存后可在客户详情页查看沟通记录"
      />
    );
  }
}
