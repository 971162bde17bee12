import { enumType } from "@/common/enumType";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { featuredArticles } from "../seed/featuredArticles";
import { pictureOf } from "../seed/pictureOf";
import { highlightsOf } from "../seed/productTexts";
import { adviserOfLink } from "../selectors/advisers";
import { isOpenForReservations } from "../selectors/products";
import { shownProducts } from "../selectors/recommendations";
import { adviserCard } from "./adviserCard";
import { factTable } from "./factTable";
import { gonePage } from "./gonePage";
import { notice, riskWarning } from "./notice";
import { factsOf, figuresOf, soldOutText } from "./productFacts";
import { sitePage } from "./sitePage";

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Returns the page of an investment, with the adviser who has shared it. */
export function productPage(query: URLSearchParams, state: State, { pagesOrigin }: Origins): string {
  const adviser = adviserOfLink(state, query);
  const [product] = shownProducts(state, [query.get("value")], INVEST_SERVICE, INVEST_SERVICE_NEW);
  if (!product) return gonePage("产品详情", "请向您的理财师了解在售的产品。", { adviser });
  const { name, outId } = product;
  const soldOut = soldOutText(product) ?? (isOpenForReservations(state, product) ? undefined : "额度已满");
  const figures = figuresOf(product, state).map(([label, value]) => `<div><b>${value}</b><small>${label}</small></div>`);
  const [article] = featuredArticles;
  const body = `${adviserCard(adviser)}${notice(soldOut && `${soldOut}，可向您的理财师了解同类产品`)}
<section class="hero">
<h1>${escapeText(name)}</h1>
<span class="tag">天维优选</span><span class="tag">专户托管</span>
<div class="figures">${figures.join("")}</div>
</section>
<section><h2>产品要素</h2>${factTable(factsOf(product, state))}${riskWarning}</section>
<section><h2>产品亮点</h2><ul>${highlightsOf(product)
    .map((text) => `<li>${text}</li>`)
    .join("")}</ul></section>
<section><h2>相关文件</h2>
<a class="row" data-file="产品说明书" href="/media/product/${outId}.pdf"><span>产品说明书<small>PDF · 3 页</small></span></a></section>
<section><h2>延伸阅读</h2>
<a class="row" href="/share/discoverNews?value=${article.outId}"><img src="${pictureOf("article", article.title)}" alt=""><span>${article.title}</span></a></section>`;
  return sitePage({ title: name, body, share: { text: "点击查看产品详情", picture: pagesOrigin + pictureOf("product", name) } });
}
