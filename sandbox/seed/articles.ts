import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { featuredArticles } from "./featuredArticles";
import { pictureOf } from "./pictureOf";

export interface ArticleCategory {
  id: number;
  name: string;
  visible: boolean;
}

/** News that the enterprise publishes for its advisers and their customers. */
export interface Article {
  id: number;
  /** The id in shares and in the address of the article's page. */
  outId: string;
  categoryId: number;
  title: string;
  author: string;
  /** A path. Empty if there is no cover. */
  picture: string;
  time: number;
  /** Set for articles about insurance. */
  subscribeCategory: "保险" | "";
  /**
   * HTML. Addresses on the enterprise's own site are paths. In the app, a link with `data-open` opens a screen; elsewhere it
   * opens its address.
   */
  content: string;
  /** The ids or numbers of the recommended products, as `productBy` takes them. */
  products?: readonly (number | string)[];
  /** Links to a withdrawn article show that it is no longer available. */
  isWithdrawn?: true;
}

type Category = "市场观察" | "家族财富" | "保险课堂" | "理财入门" | "海外视野" | "内部参考";

/** The categories in the order of their tabs. 海外视野 has no articles. */
const categories: readonly Category[] = ["市场观察", "家族财富", "保险课堂", "理财入门", "海外视野", "内部参考"];

type Line = readonly [category: Category, title: string, author: string, summary: string];

/**
 * The recommended products by the articles' `outId`. The first article has one of each family. The second has an insurance
 * that the first adviser also recommends.
 */
const products: Readonly<Record<string, readonly (number | string)[]>> = {
  "autumn-outlook": [example.investmentProduct.id, example.layoutProduct.no, example.insuranceProduct.productId, example.affairsProduct.id],
  "article-5": [example.insuranceProduct.productId],
};

/** Together with the featured one, 家族财富 has exactly five articles: as many as the home page loads for a category. */
const lines: readonly Line[] = [
  ["家族财富", "遗嘱、赠与和信托，三种安排怎么选", "天维家族办公室", "三种工具没有高下之分：要看财产是什么、交给谁，以及希望什么时候交。"],
  [
    "家族财富",
    "企业主必读：公司的钱和家里的钱，账要分开算（附一张可以贴在冰箱上的家庭资产负债表）",
    "天维财富研究院家庭资产配置课题组",
    "公私账户混用，是许多家庭风险的起点。从今天起，给家里单独记一本账。",
  ],
  ["家族财富", "二代接班，先接责任再接股权", "陈立言", "先让孩子负责一条小业务线，再谈股权怎么分，家里会少很多争执。"],
  ["家族财富", "传家的不只是钱", "", "一封写给孩子的信，常常比一份清单更能说清父母的心意。"],
  [
    "保险课堂",
    "重疾险和医疗险，一个补收入，一个报账单",
    "保险规划部",
    "重疾险确诊即给付，用来弥补养病期间的收入；医疗险凭发票报销，用来付医院的账。",
  ],
  ["保险课堂", "健康告知怎么填，三个原则", "保险规划部", "有问必答，不问不答，拿不准就把病历带来，我们一起看。"],
  ["保险课堂", "年金险的现金流，从哪一年开始领最划算", "保险规划部", "领取越晚，每年领得越多。先想清楚这笔钱给谁用，再定领取的年份。"],
  ["保险课堂", "保单放在抽屉里十年，该拿出来看看了", "", "受益人、联系方式、缴费账户，三处变了都要去更新。"],
  ["保险课堂", "给孩子买保险的先后顺序", "保险规划部", "医保在前，意外和医疗其次，最后才是教育金。别忘了，父母才是孩子最大的保障。"],
  ["保险课堂", "理赔资料清单，收藏这一篇就够了", "客户服务中心", "病历、发票、诊断证明、身份证和银行卡。出院时一次开齐，少跑两趟医院。"],
  ["理财入门", "工资到账第一天，先做这件事", "天维财富", "先把要存的部分转走，剩下的再花。自动转账比意志力可靠。"],
  ["理财入门", "应急金留多少才安心", "天维财富", "三到六个月的家庭开支，放在随时能取的地方。"],
  ["理财入门", "看懂净值：一份基金到底值多少钱", "天维财富", "净值高不等于贵，净值低也不等于便宜。看的是以后能涨多少，而不是现在的数字。"],
  ["内部参考", "客户异议处理话术（仅限内部）", "培训部", "先听完，再复述，最后回答。"],
];

const bonds = ["债市平稳", "长端利率下行", "信用利差收窄", "资金面偏紧", "短债走强"];
const shares = ["权益缩量震荡", "消费板块领涨", "医药反弹", "成长风格占优", "红利资产受青睐", "北向资金净流入", "周期品回调", "银行股走高"];

/** Enough for three pages of articles, each with another title. */
const WEEKS = 40;

const weeklyReviews = Array.from({ length: WEEKS }, (_, week): Line => {
  const news = `${bonds[week % bonds.length]}，${shares[week % shares.length]}`;
  return ["市场观察", `一周市场观察：${news}`, "天维财富研究院", `过去一周，${news}。下周关注央行公开市场操作与主要经济数据。`];
});

export function seedArticleCategories(): ArticleCategory[] {
  return categories.map((name, index) => ({ id: firstId.articleCategory + index, name, visible: name !== "内部参考" }));
}

export function seedArticles(calendar: Calendar): Article[] {
  const plain = [...lines, ...weeklyReviews].map(([category, title, author, summary], index) => ({
    outId: `article-${index + 1}`,
    category,
    title,
    author,
    content: `<p>${summary}</p>`,
    days: index < lines.length ? 2 + index * 5 : 2 + (index - lines.length) * 7,
  }));
  return [...featuredArticles, ...plain].map(({ category, days, ...article }, index) => ({
    id: firstId.article + index,
    categoryId: firstId.articleCategory + categories.indexOf(category),
    picture: article.title === "传家的不只是钱" ? "" : pictureOf("article", article.title),
    time: calendar.daysAgo(days, 7, 30),
    subscribeCategory: category === "保险课堂" ? "保险" : "",
    products: products[article.outId],
    ...article,
  }));
}

/** Returns an article whose id follows those of all others. */
export const seedWithdrawnArticle = (articles: readonly Article[], calendar: Calendar): Article => ({
  id: firstId.article + articles.length,
  outId: example.withdrawnArticle.outId,
  categoryId: firstId.articleCategory,
  title: "三季度资产配置：等风来，不如先备好船",
  author: "天维财富研究院",
  picture: pictureOf("article", "三季度资产配置"),
  time: calendar.daysAgo(92, 7, 30),
  subscribeCategory: "",
  content: "<p>这一期的观点已经更新，请阅读四季度的报告。</p>",
  isWithdrawn: true,
});
