import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import { insuranceKindOf } from "../seed/insuranceKinds";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { sitePage } from "./sitePage";

const steps = ["联系您的专属顾问，说明保障需求与预算", "填写投保信息，完成健康告知与风险测评", "确认条款并支付首期保费，电子保单即时送达"];

/** A product of the insurance site. */
export function insurancePage({ id, name, price }: Product, { pages }: Origins): string {
  const { lights, ages, period, payment, covers } = insuranceKindOf(name);
  const light = lights[id % lights.length]!;
  const picture = pages + pictureOf("insurance", name);
  const terms = [
    ["投保年龄", ages],
    ["保险期间", period],
    ["交费方式", payment],
    ["犹豫期", "15 天"],
    ["承保公司", "以保险合同载明的公司为准"],
  ] as const;
  const rows = (facts: readonly (readonly [string, string])[]) =>
    `<table>${facts.map(([label, value]) => `<tr><th>${label}</th><td>${value}</td></tr>`).join("")}</table>`;
  const body = `<section>
<img class="cover" src="${picture}" alt="">
<h1>${escapeText(name)}</h1>
<small>${light}</small>
<p class="price">参考保费 <b>${price} 万元</b>/年起</p>
</section>
<section><h2>保障责任</h2>${rows(covers)}</section>
<section><h2>投保须知</h2>${rows(terms)}</section>
<section><h2>如何投保</h2><ol>${steps.map((step) => `<li>${step}</li>`).join("")}</ol>
<p><small>本页内容仅供宣传参考，保障责任、责任免除与费率以保险合同为准。</small></p></section>`;
  return sitePage({ title: name, body, share: { text: light, picture }, site: "insurance" });
}
