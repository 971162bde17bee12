import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { ReservationForm } from "@/net/records/Reservation";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Reservation } from "../../seed/reservations";
import { totalOf } from "../../selectors/amounts";
import { isOpenForReservations, productBy, remainingAmount } from "../../selectors/products";
import type { Sent } from "../answersFor";
import { ownCustomer } from "../customers/ownCustomer";
import { refusePastDay } from "../refusePastDay";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

type ReservationFields = Pick<Reservation, "customerId" | "productId" | "reservationAmount" | "reservationDate" | "memo">;

/**
 * Checks a reservation form and returns the fields to store. `changed` is the reservation that the form changes. Its
 * previous amount counts as available.
 */
export function readReservationForm(
  form: Partial<Sent<ReservationForm>>,
  { state, adviser }: RequestContext,
  changed?: Reservation,
): ReservationFields {
  const customer = ownCustomer(state, adviser.id, form.customerId);
  const product = productBy(state, form.productId || form.productNo);
  if (product?.family !== INVEST_SERVICE && product?.family !== INVEST_SERVICE_NEW) return refuse("产品不存在");
  if (!changed && !isOpenForReservations(state, product)) refuse("该产品已停止预约");
  if (customer.authStatus !== enumType.customerAuthStatus.VERIFIED) refuse("该客户还未实名认证，不能预约");
  if (customer.riskValue === 0) refuse("该客户还未做风险测评，不能预约");
  if (customer.riskValue < product.riskValue) refuse("该产品的风险超出客户的承受能力，不能预约");

  const reservationAmount = Number(form.reservationAmount);
  const ownAmount = changed?.productId === product.id ? changed.reservationAmount : 0;
  if (!(reservationAmount > 0)) refuse("请输入预约额度");
  if (reservationAmount < product.price) refuse(`预约额度不可小于起投金额${product.price}万元`);
  if (reservationAmount > totalOf([remainingAmount(state, product), ownAmount])) refuse("预约额度不可大于剩余可预约金额");

  const reservationDate = dayjs(form.reservationDate || "");
  if (!reservationDate.isValid()) refuse("请选择预购日期");
  refusePastDay("预购日期", reservationDate.valueOf(), changed?.reservationDate);
  return {
    customerId: customer.id,
    productId: product.id,
    reservationAmount,
    reservationDate: reservationDate.valueOf(),
    memo: form.memo || undefined,
  };
}
