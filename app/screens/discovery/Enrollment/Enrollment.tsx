/*
 * Collects a customer and the remarks, checks them and applies for the activity on the customer's
 * behalf. Everything entered lives in the screen's state: the picker writes the customer through a
 * callback, and the remark fields report partial changes that are merged. The footer's button
 * starts `#enroll`, which validates, sends and leaves the screen only after a success. A refusal
 * leaves the state untouched, so the user can simply try again.
 */
import { api, screenName } from "@/common";
import type { Customer } from "@/net/records/Customer";
import type { EnrollmentRemarks } from "@/net/records/SignupRecord";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Footer, HSpaceing, Screen, Setting } from "@/uiKit";
import { RemarkFields } from "./RemarkFields";
import { validateRemarks, sentRemarks } from "./remarks";
import styles from "./Enrollment.module.css";

export interface EnrollmentParams {
  /** The activity's `no`. */
  activityId: string;
}

interface EnrollmentState {
  customer?: Pick<Customer, "id" | "name">;
  remarks: EnrollmentRemarks;
}

/** Signs a customer up for an activity, with remarks for the organisers. */
export class Enrollment extends Screen<EnrollmentParams, EnrollmentState> {
  static override readonly screenOptions: ScreenOptions = { showFooter: true };

  constructor(props: Enrollment["props"]) {
    super(props);
    // Spreads the state that the base class has set, which a plain assignment would lose. The
    // remarks start without keys, so that untouched fields are later sent as null.
    this.state = { ...this.state, remarks: {} };
  }

  readonly #pickCustomer = (): void =>
    this.pushModal(screenName.INVESTOR_LIST, {
      api: api.listInvestor,
      id: this.state.customer?.id,
      callBack: (customer) => this.setState({ customer }),
    });

  #validate(): string | undefined {
    // A missing activity is reported first, since nothing the user enters could correct it.
    if (!this.props.activityId) return "活动id为空";
    return this.state.customer ? validateRemarks(this.state.remarks) : "请选择客户";
  }

  /**
   * The returned value tells `submitOnce` whether the submission is done. After false the button
   * works again; after a success further presses send nothing.
   */
  readonly #enroll = this.submitOnce(async () => {
    const fault = this.#validate();
    if (fault) {
      this.showToast(fault);
      return false;
    }
    const { customer, remarks } = this.state;
    // The customer can't be undefined here, because `#validate` returns a message without one.
    const application = { acNo: this.props.activityId, customerId: customer!.id, ...sentRemarks(remarks) };
    const { success } = await this.callServer(withFallbackMessage(api.activityApply, "报名失败"), application);
    // Going back is left to the toast's callback, so that the message is shown first.
    if (success) this.showToast("报名成功", () => this.back());
    return success;
  });

  override renderBody() {
    // A chosen customer without a name shows "未实名". Without a customer the value stays undefined,
    // and the placeholder appears.
    const { customer, remarks } = this.state;
    return (
      <>
        {HSpaceing}
        <Setting
          type="selector"
          item={{ name: "客户", value: customer && (customer.name || "未实名"), placeholder: "请选择客户" }}
          require
          onPress={this.#pickCustomer}
        />
        <p className={styles.caption}>帮客户填写以下报名信息</p>
        <RemarkFields
          remarks={remarks}
          numberName="参与人数"
          nameLength={20}
          onChange={(change) => this.setState((state) => ({ remarks: { ...state.remarks, ...change } }))}
        />
      </>
    );
  }

  override renderModal() {
    return <Footer rightItemInfo={{ title: "报名", onPress: () => void this.#enroll() }} />;
  }
}
