import type { SupportDesk } from "../seed/support";
import { sitePage } from "./sitePage";

/** Returns the page that explains to advisers how to propose a new product. */
export const productProposalPage = ({ name, phone }: SupportDesk) =>
  sitePage({
    title: "产品提报",
    body: `<section>
<h1>产品提报</h1>
<p>发现了适合客户的好产品？欢迎推荐给我们，评审通过后上架“服务”。</p>
<h2>请准备</h2>
<ul>
<li>产品名称与管理人</li>
<li>期限、起投金额与风险等级</li>
<li>适合哪些客户，以及您的推荐理由</li>
</ul>
<h2>如何提报</h2>
<p>请致电${name} <a href="tel:${phone}">${phone}</a>，我们会在三个工作日内答复。</p>
</section>`,
  });
