import { CustomerChoice, type ChoiceParams } from "@/cards/CustomerChoice/CustomerChoice";
import { api } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { Customer } from "@/net/records/Customer";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";

export interface SignUpPickerParams extends ChoiceParams {
  /** The activity's `no`. */
  activityId: string;
  /** The customer that is ticked at first. The sign-up button stays disabled until the adviser ticks one. */
  id?: Id;
}

interface SignUpPickerState {
  id?: Id;
  isChosen: boolean;
}

/** Signs one of the adviser's customers up for an activity. */
export class SignUpPicker extends Screen<SignUpPickerParams, SignUpPickerState> {
  static override readonly screenOptions: ScreenOptions = { title: "选择客户", scrollEnabled: false };

  constructor(props: SignUpPicker["props"]) {
    super(props);
    this.state = { ...this.state, id: props.id, isChosen: false };
  }

  readonly #isChecked = ({ id }: Customer) => isSameId(id, this.state.id);

  /** A second tap deselects the customer. */
  readonly #press = (customer: Customer) => {
    const isChosen = !this.#isChecked(customer);
    this.setState({ isChosen, id: isChosen ? customer.id : undefined });
  };

  readonly #signUp = this.submitOnce(async () => {
    const { activityId: acNo } = this.props;
    const { success } = await this.callServer(api.activityApply, { acNo, customerId: this.state.id! });
    if (success) {
      this.showToast("报名成功");
      this.later(1000, () => this.back());
    }
    return success;
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: "报名", rightState: this.state.isChosen, onPressRight: () => void this.#signUp() });
  }

  override renderBody() {
    const { api: source, formatData } = this.props;
    return <CustomerChoice api={source} formatData={formatData} isChecked={this.#isChecked} onPress={this.#press} />;
  }
}
