/*
 * Builds the page of one affairs service and tells the app whether that service can be shown. The
 * id in `value` is resolved to a product of the transaction kind; if there is none, a substitute
 * page is returned early. Otherwise the name of the product determines its country, labels and
 * picture. The same share text and picture go both to the app's share button and to `sitePage`, so
 * the two ways of sharing agree.
 */
import { enumType } from "@/common/enumType";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { affairsKindOf, affairsSteps } from "../seed/affairsKinds";
import { pictureOf } from "../seed/pictureOf";
import { priceText } from "../seed/productTexts";
import { adviserOfLink } from "../selectors/advisers";
import { shownProducts } from "../selectors/recommendations";
import { adviserCard } from "./adviserCard";
import { appRequests } from "./appRequests";
import { gonePage } from "./gonePage";
import { notice } from "./notice";
import { soldOutText } from "./productFacts";
import { sitePage } from "./sitePage";

const { TRANSACTION_SERVICE } = enumType.productFirstProperty;
const { ENABLE, DISABLE } = enumType.transactionPublishStatus;

/**
 * Builds the message with the status of the service. Both outcomes send it: DISABLE with the
 * substitute page, ENABLE with the real one.
 */
const report = (publishStatus: number) => ({ name: "lmPublishStatus", data: { publishStatus } });

/**
 * Returns the page of an affairs service, with the card of the adviser who has shared it. The card is left out if the
 * address has a token, because an adviser has then opened the page in the app.
 */
export function affairsPage(query: URLSearchParams, state: State, { pagesOrigin }: Origins): string {
  const adviser = query.get("token") ? undefined : adviserOfLink(state, query);
  // Looks up a list with a single id. If nothing is found, the destructuring leaves `product`
  // undefined, which the next check handles.
  const [product] = shownProducts(state, [query.get("value")], TRANSACTION_SERVICE);
  if (!product) {
    const advice = "请向您的理财师了解其他服务。";
    return gonePage("服务详情", advice, { adviser, site: "affairs", report: report(DISABLE) });
  }
  const { id, outId, name } = product;
  const { country, labels } = affairsKindOf(name);
  const soldOut = soldOutText(product);
  // The origin is included because the address also leaves the page, in the message of the share
  // button.
  const picture = pagesOrigin + pictureOf("product", name);
  // With the labels A and B this reads "A、B，", followed by the price and "起".
  const text = `${labels.join("、")}，${priceText(product)}起`;
  // The keys of the requests become the labels of the buttons, in this order. The handbook's
  // address is built from `outId`, whereas the requests for material and reservations use the
  // internal `id`. The phone number is that of the second support desk, so the state must contain
  // at least two.
  const body = `${adviserCard(adviser)}${notice(soldOut && `${soldOut}，可向您的理财师了解其他服务`)}
<section>
<img class="cover" src="${picture}" alt="">
<h1>${escapeText(name)}</h1>
<small>${[country, ...labels].filter(Boolean).join("　")}</small>
<p class="price">服务费用 <b>${priceText(product)}</b>起</p>
</section>
${appRequests(
  {
    选择客户: { name: "selectCustomer" },
    预约记录: { name: "getReservationList" },
    分享服务: { name: "getShare", data: { text, img: picture, title: name } },
    服务手册: { name: "showPdf", data: { fileUrl: `${pagesOrigin}/media/product/${outId}.pdf`, fileName: "服务手册" } },
    相关资料: { name: "getInformation", data: { productId: id } },
    联系客服: { name: "call", data: { phone: state.supportDesks[1]!.phone } },
  },
  id,
)}
<section><h2>办理流程</h2><ol>${affairsSteps.map((step) => `<li>${step}</li>`).join("")}</ol></section>`;
  return sitePage({ title: name, body, share: { text, picture }, site: "affairs", report: report(ENABLE) });
}
