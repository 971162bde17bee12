import { example } from "./examples";

const { article, investmentProduct } = example;

/** The long articles, with headings. */
export const featuredArticles = [
  {
    outId: article.outId,
    title: "家庭资产配置：稳健为先，兼顾成长",
    author: "天维财富研究院",
    category: "市场观察",
    days: 1,
    content: `
<p>存款利率走低，股市和金价有涨有跌，很多家庭不知道钱该往哪里放。我们的看法是：关键不在于追逐热点，而在于让每一笔资金各得其所。</p>
<h2>固定收益：打好底仓</h2>
<p>短久期债券与固定收益产品波动较小，适合作为组合的底仓，但同样不保本。一年内要用的资金，建议放在流动性好的品种上，不要为了略高的收益牺牲灵活性。</p>
<blockquote>先算清楚三年内要花的钱，再谈剩下的钱怎么投。</blockquote>
<h2>权益资产：分批布局</h2>
<p>没有人能每次都买在低点，定投或分批买入更适合大多数家庭。可以关注：</p>
<ul><li>现金流稳定、分红率较高的行业龙头</li><li>受益于产业升级的高端制造</li><li>覆盖整个市场的指数基金</li></ul>
<h2>三类家庭的参考比例</h2>
<table><tr><th>类型</th><th>固收</th><th>权益</th><th>保障</th></tr><tr><td>稳健型</td><td>70%</td><td>15%</td><td>15%</td></tr><tr><td>平衡型</td><td>50%</td><td>35%</td><td>15%</td></tr><tr><td>进取型</td><td>30%</td><td>55%</td><td>15%</td></tr></table>
<p>比例仅供参考，不构成投资建议。具体方案请与您的理财师沟通，结合风险测评结果确定。市场有风险，投资需谨慎。</p>
<h2>延伸阅读</h2>
<ul><li><a href="/media/product/${investmentProduct.outId}.pdf" data-open="pdf" data-file="${investmentProduct.name}说明书">${investmentProduct.name}说明书</a></li><li><a href="/media/market-review.mp4" data-open="video">视频：一分钟看懂市场</a></li><li><a href="/share/product?value=${investmentProduct.outId}" data-open="product" data-prd-id="${investmentProduct.id}">${investmentProduct.name}</a></li></ul>`,
  },
  {
    outId: "family-trust",
    title: "家族信托不只是富豪的事：三个真实场景",
    author: "天维家族办公室",
    category: "家族财富",
    days: 3,
    content: `
<p>提到家族信托，很多人第一反应是“离我很远”。事实上，越来越多的企业主和专业人士开始用它安排子女教育、养老和资产隔离。</p>
<h2>场景一：给孩子一份有节奏的支持</h2>
<p>周女士担心一次性赠与会影响孩子的成长。她在信托中约定：考上大学发放学费，创业时提供启动资金，婚后按季度领取生活补贴。</p>
<h2>场景二：企业与家庭之间的防火墙</h2>
<p>陈先生经营一家制造企业。依法设立的信托财产独立于委托人未设立信托的其他财产，为家庭生活留出了确定的空间。</p>
<h2>场景三：从容养老</h2>
<p>退休后，信托按月支付养老社区费用和护理费用，不必为操作理财账户费心。</p>
<p>家族信托的财产不低于 1000 万元。没有达到这个数的家庭，可以先了解保险金信托和家庭服务信托。</p>`,
  },
] as const;
