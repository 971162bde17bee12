import { dateText } from "../answers/dateText";
import { bookOf, contractsOf } from "../figures/customers";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { Platform } from "../platform/Platform";
import { pictureOf } from "../seed/pictureOf";
import type { Reservation } from "../seed/reservations";
import { sitePage } from "./sitePage";

/** A customer's policies. Only the adviser who serves the customer sees them; the customer's id comes as `adviserId`. */
export function policiesPage(query: URLSearchParams, { state, sessions }: Platform, { pages }: Origins): string {
  const session = sessions.find(query.get("tokens") ?? "");
  const customer = session && bookOf(state, session.adviserId).find(({ id }) => String(id) === query.get("adviserId"));
  const policies = customer ? contractsOf(state, customer).insurance : [];

  const row = ({ no, productId, signDate, signAmount }: Reservation) => {
    const { name } = state.products.find(({ id }) => id === productId)!;
    return `<a class="row" href="/product?id=${productId}">
<img src="${pages}${pictureOf("insurance", name)}" alt="">
<span>${escapeText(name)}<small>保单号 ${no}</small><small>${dateText(signDate!)} 生效 · 年交保费 ${signAmount} 万元</small></span></a>`;
  };
  const body = policies.length > 0 ? `<h2>共 ${policies.length} 份保单</h2>${policies.map(row).join("")}` : "<p>暂无保单</p>";
  return sitePage({ title: `${customer?.name || "客户"}的保单`, body: `<section>${body}</section>`, site: "insurance" });
}
