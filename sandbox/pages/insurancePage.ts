import { enumType } from "@/common/enumType";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import { insuranceKindOf, insuranceTermsOf } from "../seed/insuranceKinds";
import { pictureOf } from "../seed/pictureOf";
import { priceText } from "../seed/productTexts";
import { shownProducts } from "../selectors/recommendations";
import { adviserCard } from "./adviserCard";
import { appRequests } from "./appRequests";
import { factTable } from "./factTable";
import { gonePage } from "./gonePage";
import { notice } from "./notice";
import { soldOutText } from "./productFacts";
import { sitePage } from "./sitePage";

const { INS_SERVICE } = enumType.productFirstProperty;
const { ACTION_TYPE_ONLINE_PAY } = enumType.reservationType.insActionType;

const steps = ["联系您的专属顾问，说明保障需求与预算", "填写投保信息，完成健康告知与风险测评", "确认条款并支付首期保费，电子保单即时送达"];

const report = (releaseState: string) => ({ name: "insProductReleaseState", data: { releaseState } });

interface Offer {
  /** The product's id. */
  id: string | null;
  adviser?: Adviser;
  /** Shown below the title, for example the number of a proposal. */
  mark?: string;
  /** The address of the page on which customers order the insurance, if they can do that online. */
  orderAt?: string;
}

/** Returns the page of an insurance, with the adviser who has shared it. */
export function insurancePage({ id: requestedId, adviser, mark, orderAt }: Offer, state: State, { pagesOrigin }: Origins): string {
  const [product] = shownProducts(state, [requestedId], INS_SERVICE);
  if (!product) {
    const advice = "请向您的理财师了解在售的保险。";
    return gonePage("产品详情", advice, { adviser, site: "insurance", report: report("OFF_SALE") });
  }
  const { id, outId, name, categoryId } = product;
  const soldOut = soldOutText(product);
  const { lights, covers } = insuranceKindOf(name);
  const light = lights[id % lights.length]!;
  const picture = pagesOrigin + pictureOf("insurance", name);
  const body = `${adviserCard(adviser)}${notice(soldOut && `${soldOut}，可向您的理财师了解同类产品`)}
<section>
<img class="cover" src="${picture}" alt="">
<h1>${escapeText(name)}</h1>
<small>${light}</small>
${mark && !soldOut ? `<p><small>${escapeText(mark)}</small></p>` : ""}
<p class="price">参考保费 <b>${priceText(product)}</b>/年起</p>
${orderAt && !soldOut ? `<p class="order"><a href="${orderAt}">在线投保</a></p>` : ""}
</section>
${appRequests(
  {
    选择客户: { name: "selectCustomer" },
    预约记录: { name: "getReservationList" },
    分享计划书: { name: "getShare", data: { productName: name, minPic: picture, policyId: `JH${id}`, productId: id } },
    分享产品: { name: "getMiniShare", data: { productName: name, minPic: picture, productId: id, categoryId, productLightSpot: light } },
    保险条款: { name: "showPdf", data: { fileUrl: `${pagesOrigin}/media/product/${outId}.pdf?name=保险 条款`, fileName: "保险条款" } },
    在线投保: { name: "getNewWebview", data: { productId: id, actionType: ACTION_TYPE_ONLINE_PAY } },
    咨询核保: { name: "call", data: { phone: state.supportDesks[1]!.phone } },
  },
  id,
)}
<section><h2>保障责任</h2>${factTable(covers)}</section>
<section><h2>投保须知</h2>${factTable(insuranceTermsOf(name))}</section>
<section><h2>如何投保</h2><ol>${steps.map((step) => `<li>${step}</li>`).join("")}</ol>
<p><small>本页内容仅供宣传参考，保障责任、责任免除与费率以保险合同为准。</small></p></section>`;
  return sitePage({ title: name, body, share: { text: light, picture }, site: "insurance", report: report("ON_SALE") });
}
