import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import { featuredArticles } from "../seed/featuredArticles";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { factTable } from "./factTable";
import { factsOf, figuresOf, highlights } from "./productFacts";
import { sitePage } from "./sitePage";

export function productPage(product: Product, { pages }: Origins): string {
  const { name, outId } = product;
  const figures = figuresOf(product).map(([label, value]) => `<div><b>${value}</b><small>${label}</small></div>`);
  const [article] = featuredArticles;
  const body = `<section class="hero">
<h1>${escapeText(name)}</h1>
<span class="tag">天维优选</span><span class="tag">专户托管</span>
<div class="figures">${figures.join("")}</div>
</section>
<section><h2>产品要素</h2>${factTable(factsOf(product))}</section>
<section><h2>产品亮点</h2><ul>${highlights.map((text) => `<li>${text}</li>`).join("")}</ul></section>
<section><h2>相关文件</h2>
<a class="row" data-file="产品说明书" href="/media/product/${outId}.pdf"><span>产品说明书<small>PDF · 3 页</small></span></a></section>
<section><h2>延伸阅读</h2>
<a class="row" href="/share/discoverNews?value=${article.outId}"><img src="${pictureOf("article", article.title)}" alt=""><span>${article.title}</span></a></section>`;
  return sitePage({ title: name, body, share: { text: "点击查看产品详情", picture: pages + pictureOf("product", name) } });
}
