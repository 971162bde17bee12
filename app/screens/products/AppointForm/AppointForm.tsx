/*
 * Holds the draft of a reservation as typed text and turns it into numbers only when a request or
 * a check needs them. The product decides the terms, so income, validation and the form itself
 * wait for it. Each change of amount or date requests the income again. Submitting goes through
 * three steps: current data is loaded, the draft is checked against the terms, and a confirmation
 * sends either a new reservation or the change of an existing one.
 */
import { api, convertDate, enumType, screenName } from "@/common";
import type { AllOf } from "@/common/AllOf";
import { parseAmount } from "@/common/parseAmount";
import type { ApiResult } from "@/net/call";
import type { ReadReservation, ReservationForm } from "@/net/records/Reservation";
import { withFallbackMessage } from "@/net/withMessage";
import { Button, Screen } from "@/uiKit";
import { loadReservableProduct, type ProductToReserve } from "./loadReservableProduct";
import { ReservationFields } from "./ReservationFields";
import { reservationTerms } from "./reservationTerms";
import { validateReservation, type ReservationDraft } from "./validateReservation";
import styles from "./AppointForm.module.css";

/**
 * `appoint` counts only together with `modified`. Without that flag the form creates a new
 * reservation, even if one is passed.
 */
export interface AppointFormParams extends ProductToReserve {
  modified?: boolean;
  appoint?: ReadReservation;
}

interface State extends ReservationDraft {
  investorName?: string;
  memo: string | null;
}

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;
const { UNTREATED } = enumType.invest.statusEnum;

/** Reserves a product for a customer, or changes a reservation that hasn't been processed yet. */
export class AppointForm extends Screen<AppointFormParams, State> {
  /**
   * The product is required: without it the form isn't shown, and the adviser can try loading it
   * again.
   */
  readonly #product = this.requiredQuery(() => loadReservableProduct(this.props));
  /** If this fails to load, only the platform checks the limit. */
  readonly #quota = this.silentQuery(() => this.#loadQuota());
  readonly #income = this.silentQuery(() => this.#loadIncome());
  /** The reservation to change. Missing if the form creates one. */
  readonly #appoint = this.props.modified ? this.props.appoint : undefined;

  constructor(props: AppointForm["props"]) {
    super(props);
    // A new reservation starts with an empty amount and date and the memo null. A changed one
    // starts with its own values, for example 200 as "200" and "2027-01-15 10:00:00" as
    // "2027-01-15".
    const { customerInfo, reservationAmount, reservationDate, memo = null } = this.#appoint ?? {};
    this.state = {
      ...this.state,
      investorId: customerInfo?.id,
      investorName: customerInfo?.name,
      reservationAmount: String(reservationAmount ?? ""),
      reservationDate: (reservationDate && convertDate(reservationDate, "yyyymmdd")) || "",
      memo,
    };
    this.inital({ title: this.#appoint && screenName.SCREEN_TITLE[screenName.STUDIO_APPOINT_MODIFIED] });
  }

  /** Only products of the new template have a quota. */
  async #loadQuota(): Promise<ApiResult<number>> {
    const { newTemplate, productId } = this.props;
    // A success without data leaves the limit undefined, which later reads as no limit.
    return newTemplate === 1 && productId ? api.getQuota({ value: productId }) : { success: true };
  }

  /** The amount that can still be reserved. Missing if there is no limit. */
  get #remaining(): number | undefined {
    // The type check lets 0 count as a real limit: with 0 left and an own amount of 200, 200 can
    // be reserved. A value that isn't a number passes through without the own amount.
    const left = this.props.newTemplate === 1 ? this.#quota.data : this.#product.data?.totalReservedAmount;
    // The amount of the reservation that is being changed can be reserved again.
    const ownAmount = parseAmount(this.#appoint?.reservationAmount);
    // Without rounding, 40.3 + 5.3 would be slightly less than 45.6.
    return typeof left === "number" ? Number((left + ownAmount).toPrecision(12)) : left;
  }

  get #terms() {
    // Computed on each read, so it follows the latest product and quota. The empty object covers
    // reads before the product has arrived.
    return reservationTerms(this.#product.data ?? {}, this.props, this.#remaining);
  }

  #pickCustomer(): void {
    this.showModal(screenName.INVESTOR_LIST, {
      api: api.getMyIdentifiedInvestor,
      formatData: false,
      verifyRisk: true,
      productDetail: this.#product.data,
      id: this.state.investorId,
      isNewInvestService: this.props.type === INVEST_SERVICE_NEW,
      callBack: ({ id, name }) => this.setState({ investorId: id, investorName: name }),
    });
  }

  /** Loads the expected income. Resolves without data while the amount or the date is missing. */
  async #loadIncome(): Promise<ApiResult<number>> {
    // The terms say whether there is an income at all, so the product comes first. The state is
    // read after this wait and thus holds the newest amount and date.
    await this.#product.loadIfNeeded();
    const { reservationAmount, reservationDate: payDate } = this.state;
    const signAmount = parseAmount(reservationAmount);
    // An amount of 0 is handled like a missing one.
    if (!this.#terms.showsIncome || !signAmount || !payDate) return { success: true };
    return api.calcuIncome({ productId: this.props.productId!, signAmount, payDate });
  }

  /** Loads the expected income again after a change. If that fails, the previous income disappears. */
  readonly #updateIncome = (): void => void this.#income.reloadOrClear();

  get #expectedIncome(): number | undefined {
    // No data without an error means that nothing was calculated, which shows as 0. After an error
    // the data has been cleared, and undefined shows as a dash.
    const { data, error } = this.#income.getState();
    return error ? data : (data ?? 0);
  }

  #showPlan(): void {
    // Checks the draft without the terms, so the plan can be viewed for an amount above the
    // remaining one.
    const fault = validateReservation(this.state);
    if (fault) {
      this.showAlertOnlyOK(fault);
      return;
    }
    const { reservationDate, reservationAmount } = this.#form;
    this.showModal(screenName.SERVICE_REPAYMENT, { product: { productId: this.props.productId!, reservationDate, reservationAmount } });
  }

  /** First reloads the remaining amount if an earlier attempt may have changed it. */
  readonly #submit = this.oneAtATime(async () => {
    // Both must be there before the check, because the terms take their limit from one or the
    // other. Only a missing product ends the attempt.
    const [product] = await Promise.all([this.loadCurrentData(this.#product), this.#quota.loadIfNeeded()]);
    if (!product) return;
    const fault = validateReservation(this.state, this.#terms);
    // Faults in the draft are reported before a missing id. The confirmations aren't awaited, so
    // this step ends without waiting for the adviser's answer.
    const kroId = this.#appoint?.otherInfo?.kroId;
    if (fault) this.showAlertOnlyOK(fault);
    else if (!this.#appoint) void this.#add();
    else if (!kroId) this.showToast("预约单id为空");
    else void this.#change(kroId);
  });

  /**
   * Read only after validation found no fault, which the `!` on the customer relies on.
   */
  get #form(): AllOf<ReservationForm> {
    const { productId, productNo } = this.props;
    const { investorId, reservationAmount, reservationDate, memo } = this.state;
    return { productId, productNo, customerId: investorId!, reservationAmount: parseAmount(reservationAmount), reservationDate, memo };
  }

  /**
   * The form is read when the adviser confirms. A result of false keeps the form usable for
   * another attempt.
   */
  readonly #add = this.confirmAndSubmit("确定预约该产品吗?", async () => {
    const { success } = await this.callServer(withFallbackMessage(api.addReservation, "提交失败"), this.#form);
    if (success) this.showToast("预约成功");
    // If the screen was closed during the request, no other screen opens on top of where the
    // adviser is now.
    if (success && !this.lifetime.isOver) this.showModal(screenName.STUDIO_APPOINT, { backToRoot: true });
    return success;
  });

  readonly #change = this.confirmAndSubmit("确定修改该预约单吗?", async (kroId: number) => {
    // `??` keeps a status of 0 and falls back to `UNTREATED` only if none came with the
    // reservation.
    const changed = { id: kroId, status: this.#appoint?.status ?? UNTREATED, ...this.#form };
    const { success } = await this.callServer(withFallbackMessage(api.updateBespeak, "修改失败"), changed);
    if (success) this.showToast("修改成功", () => this.back());
    return success;
  });

  override renderBody() {
    if (!this.#product.data) return null;
    const terms = this.#terms;
    return (
      <div className={styles.form}>
        <ReservationFields
          draft={this.state}
          terms={terms}
          expectIncome={this.#expectedIncome}
          onPickCustomer={this.#appoint ? undefined : () => this.#pickCustomer()}
          onChangeAmount={(reservationAmount) => this.setState({ reservationAmount }, this.#updateIncome)}
          onChangeDate={(reservationDate) => this.setState({ reservationDate }, this.#updateIncome)}
          onShowPlan={() => this.#showPlan()}
          onChangeMemo={(memo) => this.setState({ memo })}
        />
        <div className={styles.end}>
          <Button onPress={this.#submit}>{this.#appoint ? "保存&受理预约" : "提交预约"}</Button>
          <p>{terms.remaining && `剩余可预约 ${terms.remaining}`}</p>
        </div>
      </div>
    );
  }
}
