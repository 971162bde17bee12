import { enumType } from "@/common/enumType";
import { isListed } from "../figures/products";
import type { Origins } from "../http/origins";
import { escapeText } from "../pictures/svgPicture";
import { affairsKindOf } from "../seed/affairsKinds";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { appRequests } from "./appRequests";
import { sitePage } from "./sitePage";

const { ENABLE, DISABLE } = enumType.transactionPublishStatus;

const steps = ["与专属顾问沟通需求，确认服务范围", "签订服务协议，支付首期费用", "专人办理并定期反馈进度，完成后交付全部文件"];

/** An affairs service. */
export function affairsPage(product: Product, { pages }: Origins): string {
  const { id, outId, name, price } = product;
  const { country, labels } = affairsKindOf(name);
  const picture = pages + pictureOf("product", name);
  const text = `${labels.join("、")}，${price} 万元起`;
  const body = `<section>
<img class="cover" src="${picture}" alt="">
<h1>${escapeText(name)}</h1>
<small>${[country, ...labels].filter(Boolean).join("　")}</small>
<p class="price">服务费用 <b>${price} 万元</b>起</p>
</section>
${appRequests(
  {
    选择客户: { name: "selectCustomer" },
    预约记录: { name: "getReservationList" },
    分享服务: { name: "getShare", data: { text, img: picture, title: name } },
    服务协议: { name: "showPdf", data: { fileUrl: `${pages}/media/product/${outId}.pdf`, fileName: "服务协议" } },
    相关资料: { name: "getInformation", data: { productId: id } },
    联系客服: { name: "call", data: { phone: "4008208820" } },
    重新登录: { name: "login" },
  },
  id,
)}
<section><h2>办理流程</h2><ol>${steps.map((step) => `<li>${step}</li>`).join("")}</ol></section>`;
  const report = { name: "lmPublishStatus", data: { publishStatus: isListed(product) ? ENABLE : DISABLE } };
  return sitePage({ title: name, body, share: { text, picture }, site: "affairs", report });
}
