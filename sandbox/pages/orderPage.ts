import { enumType } from "@/common/enumType";
import { submitOrder } from "../changes/reservations";
import { escapeText } from "../pictures/svgPicture";
import type { Platform } from "../platform/Platform";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";
import { customerOf, ownReservation, productOf } from "../selectors/reservations";
import { statesOf } from "../selectors/reservationStates";
import { appRequests } from "./appRequests";
import { formField, formStyle, hiddenFields } from "./formParts";
import orderScript from "./order.js?raw";
import { signedInAdviserId } from "./signedInAdviserId";
import { sitePage } from "./sitePage";

const { PROCESSING } = enumType.invest.statusEnum;
const { INSURANCE } = enumType.reservationType.reservationCategory;

/**
 * Returns the page where an adviser orders an insurance after accepting its reservation. The form opens the same address
 * again, with the entered names.
 */
export function orderPage(query: URLSearchParams, platform: Platform): string {
  const { state } = platform;
  const reservation = ownReservation(state, signedInAdviserId(query, platform), INSURANCE, query.get("reservationId"));
  if (!reservation) return page("<section><p>预约单不存在或已不在您的名下</p></section>");
  const [ownerName, insuredName] = fields.map(([name]) => query.get(name)?.trim());
  if (reservation.status === PROCESSING && ownerName && insuredName) submitOrder(reservation, { ownerName, insuredName });
  if (reservation.status === PROCESSING) return page(orderForm(reservation, query, state), orderScript);
  const { policyState, businessStatusName } = statesOf(reservation);
  return page(policyState ? takenOrder(reservation) : `<section><p>该预约单的状态是“${businessStatusName}”，不能投保</p></section>`);
}

const fields = [
  ["ownerName", "投保人姓名"],
  ["insuredName", "被保人姓名"],
] as const;

const page = (body: string, script?: string) => sitePage({ title: "填写投保信息", body, site: "insurance", style: formStyle, script });

function orderForm(reservation: Reservation, query: URLSearchParams, state: State): string {
  const product = productOf(reservation, state);
  const customer = customerOf(reservation, state)!;
  const names = fields.map(([name]) => name);
  const inputs = fields.map(([name, label]) => formField({ name, label, value: query.get(name) ?? customer.name }));
  return `<section>
<h1>${escapeText(product.name)}</h1>
<form action="/order">${hiddenFields(query, names)}
<fieldset disabled>${inputs.join("")}<button>提交订单</button></fieldset>
</form>
</section>`;
}

const takenOrder = ({ serviceId, ownerName, insuredName, underwritingFailed }: Reservation) => `<section>
<h1>${underwritingFailed ? "核保未通过，请补充资料" : "订单已提交"}</h1>
${ownerName ? `<p>投保人 ${escapeText(ownerName)}，被保人 ${escapeText(insuredName ?? ownerName)}</p>` : ""}
</section>
${appRequests({ 上传核保资料: { name: "underwriteFiles", data: { id: serviceId } } })}`;
