import { api, convertDate, enumType, screenName } from "@/common";
import { amountIn } from "@/common/amountIn";
import { Latest } from "@/common/Latest";
import type { ApiResult } from "@/net/call";
import { orSay } from "@/net/orSay";
import type { ReadReservation, ReservationForm } from "@/net/records/Reservation";
import { tellingHowItStands } from "@/net/telling";
import { Button, Screen } from "@/uiKit";
import { loadProduct, type ProductToReserve, type ReservableProduct } from "./loadProduct";
import { reservationFault, type ReservationDraft } from "./reservationFault";
import { ReservationFields } from "./ReservationFields";
import { reservationTerms } from "./reservationTerms";
import styles from "./AppointForm.module.css";

export interface AppointFormParams extends ProductToReserve {
  modified?: boolean;
  appoint?: ReadReservation;
  /** Told once the reservation is made or changed. */
  callback?: () => void;
}

interface State extends ReservationDraft {
  investorName?: string;
  memo: string | null;
  /** Missing until it has loaded. */
  productDetail?: ReservableProduct;
  /** What may still be reserved; nothing sets no limit. */
  restCanAppointAmount?: number;
  /** In yuan. */
  expectIncome: number;
}

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;
const { UNTREATED } = enumType.invest.statusEnum;

/** Reserves a product for a customer, or changes a reservation that nobody has treated yet. */
export class AppointForm extends Screen<AppointFormParams, State> {
  readonly #income = new Latest<object>();
  /** The reservation that is changed, if any. */
  readonly #appoint = this.props.modified ? this.props.appoint : undefined;

  constructor(props: AppointForm["props"]) {
    super(props);
    const { customerInfo, reservationAmount, reservationDate, memo = null } = this.#appoint ?? {};
    this.state = {
      ...this.state,
      investorId: customerInfo?.id,
      investorName: customerInfo?.name,
      reservationAmount: String(reservationAmount ?? ""),
      reservationDate: (reservationDate && convertDate(reservationDate, "yyyymmdd")) || "",
      memo,
      expectIncome: 0,
    };
    this.inital({ title: this.#appoint && screenName.SCREEN_TITLE[screenName.STUDIO_APPOINT_MODIFIED] });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: productDetail } = await this.untilLoaded(loadProduct, this.props);
    if (!productDetail) return;
    const { id, totalReservedAmount: remaining } = productDetail;
    // A reservation that is changed makes room for itself.
    const held = amountIn(this.#appoint?.reservationAmount);
    const restCanAppointAmount = typeof remaining === "number" ? remaining + held : remaining;
    this.setState({ productDetail, restCanAppointAmount }, this.#expectIncome);
    if (this.props.newTemplate !== 1 || id === undefined) return;
    // Without an answer only the server knows the limit.
    const quota = await api.getQuota({ value: id });
    if (quota.success) this.setState({ restCanAppointAmount: quota.data });
  }

  get #terms() {
    const { productDetail = {}, restCanAppointAmount } = this.state;
    return reservationTerms(productDetail, this.props, restCanAppointAmount);
  }

  #pickCustomer(): void {
    this.showModal(screenName.INVESTOR_LIST, {
      api: api.getMyIdentifiedInvestor,
      formatData: false,
      verifyRisk: true,
      productDetail: this.state.productDetail,
      id: this.state.investorId,
      isNewInvestService: this.props.type === INVEST_SERVICE_NEW,
      callBack: ({ id, name }) => this.setState({ investorId: id, investorName: name }),
    });
  }

  /** Asks anew after every change of the amount or the date; only the newest answer counts. */
  readonly #expectIncome = async (): Promise<void> => {
    if (!this.#terms.showsIncome) return;
    const { reservationAmount, reservationDate: payDate } = this.state;
    const signAmount = amountIn(reservationAmount);
    if (signAmount && payDate) {
      const reply = await this.#income.ask({}, () => api.calcuIncome({ productId: this.props.productId!, signAmount, payDate }));
      // After a failure nothing is known: the income of another amount would mislead.
      if (reply) this.setState({ expectIncome: reply.data ?? 0 });
    } else {
      this.#income.forget();
      this.setState({ expectIncome: 0 });
    }
  };

  #showPlan(): void {
    const fault = reservationFault(this.state);
    if (fault) {
      this.showAlertOnlyOK(fault);
      return;
    }
    const { reservationDate, reservationAmount } = this.#form;
    this.showModal(screenName.SERVICE_REPAYMENT, { product: { productId: this.props.productId!, reservationDate, reservationAmount } });
  }

  #submit(): void {
    const fault = reservationFault(this.state, this.#terms);
    const kroId = this.#appoint?.otherInfo?.kroId;
    if (fault) this.showAlertOnlyOK(fault);
    else if (!this.#appoint) this.#add();
    else if (!kroId) this.showToast("预约单id为空");
    else this.#change(kroId);
  }

  get #form(): ReservationForm {
    const { productId, productNo } = this.props;
    const { investorId, reservationAmount, reservationDate, memo } = this.state;
    return { productId, productNo, customerId: investorId!, reservationAmount: amountIn(reservationAmount), reservationDate, memo };
  }

  async #send(call: () => Promise<ApiResult>, refusal: string): Promise<boolean> {
    const { success } = await this.askServer(tellingHowItStands(orSay(call, refusal), () => this.props.callback?.()));
    return success;
  }

  readonly #add = this.onceConfirmed("确定预约该产品吗?", async () => {
    const success = await this.#send(() => api.addReservation(this.#form), "提交失败");
    if (success) {
      this.showToast("预约成功");
      this.showModal(screenName.STUDIO_APPOINT, { backToRoot: true });
    }
    return success;
  });

  readonly #change = this.onceConfirmed("确定修改该预约单吗?", async (kroId: number) => {
    const changed = { id: kroId, status: this.#appoint?.status ?? UNTREATED, ...this.#form };
    const success = await this.#send(() => api.updateBespeak(changed), "修改失败");
    if (success) this.showToast("修改成功", () => this.back());
    return success;
  });

  override renderBody() {
    const { productDetail, expectIncome } = this.state;
    if (!productDetail) return null;
    const terms = this.#terms;
    return (
      <div className={styles.form}>
        <ReservationFields
          draft={this.state}
          terms={terms}
          expectIncome={expectIncome}
          onPickCustomer={this.#appoint ? undefined : () => this.#pickCustomer()}
          onChangeAmount={(reservationAmount) => this.setState({ reservationAmount }, this.#expectIncome)}
          onChangeDate={(reservationDate) => this.setState({ reservationDate }, this.#expectIncome)}
          onShowPlan={() => this.#showPlan()}
          onChangeMemo={(memo) => this.setState({ memo })}
        />
        <div className={styles.end}>
          <Button onPress={() => this.#submit()}>{this.#appoint ? "保存&受理预约" : "提交预约"}</Button>
          <p>{terms.remaining && `剩余可预约 ${terms.remaining}`}</p>
        </div>
      </div>
    );
  }
}
