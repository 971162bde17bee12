import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { featuredArticles } from "./featuredArticles";
import { pictureOf } from "./pictureOf";
import { isWorkday } from "./workdays";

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

type Line = readonly [category: Category, title: string, author: string, ...paragraphs: string[]];

/**
 * The recommended products by the articles' `outId`. The first article has one of each family. The second has an insurance
 * that the first adviser also recommends.
 */
const products: Readonly<Record<string, readonly (number | string)[]>> = {
  [example.article.outId]: [
    example.investmentProduct.id,
    example.layoutProduct.no,
    example.insuranceProduct.productId,
    example.affairsProduct.id,
  ],
  "article-5": [example.insuranceProduct.productId],
};

/** Together with the featured one, 家族财富 has exactly five articles: as many as the home page loads for a category. */
const lines: readonly Line[] = [
  [
    "家族财富",
    "遗嘱、赠与和信托，三种安排怎么选",
    "天维家族办公室",
    "三种工具没有高下之分：要看财产是什么、交给谁，以及希望什么时候交。",
    "遗嘱身后才生效，生前随时可以改，适合财产种类多、心意还可能变的家庭。",
    "赠与办完过户就生效，一般不能反悔，适合已经想好、也不再需要这笔财产的父母。",
    "信托可以分期给付，适合希望一直照顾到孩子中年的家庭，但有设立门槛。",
  ],
  [
    "家族财富",
    "企业主必读：公司的钱和家里的钱，账要分开算（附一张可以贴在冰箱上的家庭资产负债表）",
    "天维财富研究院家庭资产配置课题组",
    "公私账户混用，是许多家庭风险的起点。从今天起，给家里单独记一本账。",
    "先给自己发一份固定的工资，家用只从工资里出；公司的钱要转回家，就按分红的手续办，依法纳税。",
    "家庭资产负债表分两栏：左边写存款、房子和保单，右边写房贷和为公司做的担保。担保最容易被忘记，也最要紧。",
  ],
  [
    "家族财富",
    "二代接班，先接责任再接股权",
    "陈立言",
    "先让孩子负责一条小业务线，再谈股权怎么分，家里会少很多争执。",
    "第一年只看过程：会不会听老员工说话，出了错怎么收场。第二年再看结果。",
    "股权可以分几次给，并在章程里约定好表决权。不参与经营的孩子，可以用其他财产来平衡。",
  ],
  [
    "家族财富",
    "传家的不只是钱",
    "",
    "一封写给孩子的信，常常比一份清单更能说清父母的心意。",
    "信里不必写数字。写写这些钱是怎么挣来的，哪几年最难，希望他们用它过怎样的生活。",
    "写好以后和保单、遗嘱放在一起，每隔几年重读一遍。",
  ],
  [
    "保险课堂",
    "重疾险和医疗险，一个补收入，一个报账单",
    "保险规划部",
    "重疾险达到合同约定的条件就一次给付，用来弥补养病期间的收入；医疗险凭发票报销，用来付医院的账。",
    "重疾险的钱怎么用由自己决定：还房贷、请护工、停工休养都可以。保额可以按三到五年的收入来估。",
    "医疗险的保额看上去很高，但最多报销实际花掉的部分，还要先扣除免赔额。",
    "预算有限时，先用医疗险挡住大额账单，再逐步补足重疾险的保额。",
  ],
  [
    "保险课堂",
    "健康告知怎么填，三个原则",
    "保险规划部",
    "有问必答，不问不答，拿不准就把病历带来，我们一起看。",
    "有问必答：表格上问到的，只要发生过就如实填写，包括已经治好的。",
    "不问不答：没有问到的，不需要主动补充。",
    "以资料为准：对照体检报告和就诊记录来填，不要凭印象。隐瞒病史可能会被拒赔。",
  ],
  [
    "保险课堂",
    "年金险的现金流，从哪一年开始领最划算",
    "保险规划部",
    "领取越晚，每年领得越多。先想清楚这笔钱给谁用，再定领取的年份。",
    "给自己养老，可以从退休那年开始领，接上少掉的工资。",
    "给孩子读书，就按入学的年份往前排，提前一年开始领。",
    "在领取之前退保，拿回的可能少于交过的保费。三五年内要用的钱，不适合放进年金险。",
  ],
  [
    "保险课堂",
    "保单放在抽屉里十年，该拿出来看看了",
    "",
    "受益人、联系方式、缴费账户，三处变了都要去更新。",
    "受益人：结婚、离婚或者添了孩子以后，看看写的还是不是想写的人。",
    "联系方式：换了手机号却没有更新，续期提醒就收不到。",
    "缴费账户：卡注销了或者余额不足，保单可能会中止。超过宽限期以后出险，就得不到赔付。",
  ],
  [
    "保险课堂",
    "给孩子买保险的先后顺序",
    "保险规划部",
    "医保在前，意外和医疗其次，最后才是教育金。别忘了，父母才是孩子最大的保障。",
    "出生以后先办当地的居民医保，保费低，住院能报销。",
    "再配意外险和医疗险，磕碰、发烧和住院都用得上。",
    "教育金放在最后：父母自己的保障配齐了，再从每月的结余里留出来。",
  ],
  [
    "保险课堂",
    "理赔资料清单，收藏这一篇就够了",
    "客户服务中心",
    "病历、发票、诊断证明、身份证和银行卡。出院时一次开齐，少跑两趟医院。",
    "门诊：病历、发票原件、费用清单。",
    "住院：出院小结、诊断证明、发票原件、费用清单；做过手术的，加上手术记录和病理报告。",
    "出险以后先打客服电话报案，再寄资料。发票只有一份，寄出之前先拍照。",
  ],
  [
    "理财入门",
    "工资到账第一天，先做这件事",
    "天维财富",
    "先把要存的部分转走，剩下的再花。自动转账比意志力可靠。",
    "从收入的一成开始，坚持三个月再加到两成。存得太急，往往月底又取出来。",
    "存下的钱先补足应急金，再考虑其他投资。",
  ],
  [
    "理财入门",
    "应急金留多少才安心",
    "天维财富",
    "三到六个月的家庭开支，放在随时能取的地方。",
    "双职工家庭可以留三个月，一个人挣钱或者收入不稳定的家庭，留六个月更踏实。",
    "放在活期存款或货币基金里。它的任务是急用时取得出来，不是多赚利息。",
    "用掉以后，下个月就开始补。",
  ],
  [
    "理财入门",
    "看懂净值：一份基金到底值多少钱",
    "天维财富",
    "净值高不等于贵，净值低也不等于便宜。要看的是基金手里的资产，而不是一个数字的高低。",
    "净值 3 元的基金和净值 1 元的基金，各投 1 万元，同样涨 5%，赚到的钱是一样的。",
    "比起净值，更该看三件事：过去几年最多跌过多少，费用一共多少，基金经理有没有换过。",
  ],
  [
    "内部参考",
    "客户异议处理话术（仅限内部）",
    "培训部",
    "先听完，再复述，最后回答。",
    "先听完：客户说话时不打断，也不急着翻资料。",
    "再复述：“您担心的是用钱的时候取不出来，对吗？”说对了，客户才愿意往下谈。",
    "最后回答：只说合同里有的。不确定的，约好时间再答复。",
  ],
];

/** The news of the bond and the stock market, with a sentence on each. */
const bonds = [
  ["债市平稳", "十年期国债收益率窄幅波动，信用债成交以短期限为主。"],
  ["长端利率下行", "十年期与三十年期国债收益率下行，久期较长的债券基金净值上涨。"],
  ["信用利差收窄", "中高等级信用债受到配置资金青睐，与国债的利差缩小。"],
  ["资金面偏紧", "隔夜与七天期资金利率上行，短期债券的价格小幅回落。"],
  ["短债走强", "资金利率回落，一年以内的债券价格上涨。"],
] as const;
const shares = [
  ["权益缩量震荡", "主要指数涨跌不大，成交额比前一周减少。"],
  ["消费板块领涨", "食品饮料与家电涨幅居前，科技板块有所回调。"],
  ["医药反弹", "创新药带动医药板块上涨，此前跌幅较大的品种反弹明显。"],
  ["成长风格占优", "电子与新能源表现较好，大盘价值股走势平淡。"],
  ["红利资产受青睐", "公用事业与交通运输板块上涨，资金偏好现金流稳定的公司。"],
  ["南向资金净流入", "内地资金通过港股通继续买入，以互联网与金融板块为主。"],
  ["周期品回调", "有色与化工板块下跌，部分商品价格走弱。"],
  ["银行股走高", "大型银行领涨，分红率较高的板块受到关注。"],
] as const;

/** Enough for three pages of articles, each with another title. */
const WEEKS = 40;

const weeklyReviews = Array.from({ length: WEEKS }, (_, week): Line => {
  const [[bond, onBonds], [share, onShares]] = [bonds[week % bonds.length]!, shares[week % shares.length]!];
  const outlook = "下周关注央行公开市场操作与主要经济数据。以上内容不构成投资建议。";
  return ["市场观察", `一周市场观察：${bond}，${share}`, "天维财富研究院", `债券市场：${onBonds}`, `股票市场：${onShares}`, outlook];
});

export function seedArticleCategories(): ArticleCategory[] {
  return categories.map((name, index) => ({ id: firstId.articleCategory + index, name, visible: name !== "内部参考" }));
}

export function seedArticles(calendar: Calendar): Article[] {
  // The weekly reviews are published on Fridays, except for public holidays.
  const sinceFriday = ((new Date(calendar.now).getDay() + 1) % 7) + 1;
  const fridays = Array.from({ length: 2 * WEEKS }, (_, week) => sinceFriday + week * 7).filter((days) =>
    isWorkday(new Date(calendar.daysAgo(days))),
  );
  const plain = [...lines, ...weeklyReviews].map(([category, title, author, ...paragraphs], index) => ({
    outId: `article-${index + 1}`,
    category,
    title,
    author,
    content: paragraphs.map((text) => `<p>${text}</p>`).join("\n"),
    days: index < lines.length ? 2 + index * 5 : fridays[index - lines.length]!,
  }));
  return [...featuredArticles, ...plain].map(({ category, days, ...article }, index) => ({
    id: firstId.article + index,
    categoryId: firstId.articleCategory + categories.indexOf(category),
    picture: article.title === "传家的不只是钱" ? "" : pictureOf("article", article.title),
    // After the markets have closed. Of several articles on one day, the first is the newest.
    time: calendar.daysAgoOnWorkday(days, 17, 59 - index),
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
  title: "家庭资产配置：等风来，不如先备好船",
  author: "天维财富研究院",
  picture: pictureOf("article", "家庭资产配置"),
  time: calendar.daysAgoOnWorkday(92, 17, 30),
  subscribeCategory: "",
  content: "<p>这一期的观点已经更新，请阅读最新一期。</p>",
  isWithdrawn: true,
});
