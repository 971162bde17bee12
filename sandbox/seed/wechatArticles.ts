import type { Calendar } from "./calendar";
import { pictureOf } from "./pictureOf";
import { wechatTexts } from "./wechatTexts";

/** An article of a WeChat official account, as WeChat serves it. */
export interface WechatArticle {
  url: string;
  title: string;
  /** The name of the official account. */
  author: string;
  /** A path. */
  avatar: string;
  time: number;
  /** HTML. Pictures have their path in `data-src`. */
  content: string;
  /** Shown by WeChat if the article has no text, for example after its removal. */
  notice?: string;
}

const wechat = "https://mp.weixin.qq.com";

/** The name of the enterprise's own account. */
export const ownAccount = "天维财富";

/** The targets of redirects, by address. WeChat's short links are such redirects. */
export const wechatRedirects: Readonly<Record<string, string>> = {
  [`${wechat}/s/short-link`]: `${wechat}/s/deposit-rates`,
  [`${wechat}/s/leads-away`]: "https://example.com/article",
};

type Line = readonly [account: string, title: string, summary: string];

const lines: readonly Line[] = [
  [ownAccount, "一张表看懂养老的三根支柱", "基本养老金保底，企业年金补充，个人养老金由自己说了算。三根支柱缺了哪一根，都可以从今天补起。"],
  [ownAccount, "换工作以后，社保和公积金怎么接上", "断缴一个月，影响可能是一年。入职前先问清楚三件事。"],
  [ownAccount, "给父母的第一份体检报告，该看哪几行", "血压、血糖、血脂之外，还有两个常被忽略的指标。"],
  [ownAccount, "基金定投满三年，要不要停", "停不停，不看赚了多少，看当初为了什么开始。"],
  [ownAccount, "年终奖到账前，先把这三笔钱留出来", "税、保费和过年的开支，先放进单独的账户。"],
  [ownAccount, "听懂客户说的“再考虑考虑”", "多半不是价格，是还有一个问题没问出口。"],
  [ownAccount, "夏天来了，家里的保单也要晒一晒", "受益人、联系方式、缴费账户，每年核对一次。"],
  [ownAccount, "天维财富开放日：走进家族办公室", "一天时间，看一份家庭资产配置方案是怎么做出来的。"],
  [ownAccount, "养老社区探访记：我们替您住了三天", "伙食、医护、邻居，好不好，住过才知道。"],
  ["理财小院", "存单快到期了，续还是不续", "先看这笔钱下一次什么时候用，再看利率。"],
  ["理财小院", "一个家庭到底需要几张信用卡", "两张足够：一张日常，一张备用，账单日错开半个月。"],
  ["城南读书会", "读《小岛经济学》：一条鱼讲清楚的储蓄", "没有存下来的鱼，就没有后来的渔网。"],
  ["城南读书会", "孩子问“我们家有钱吗”，怎么回答", "说数字不如说选择：我们把钱花在了哪些更重要的事上。"],
  ["健康早知道", "睡前一小时，做这件小事胜过吃补品", "把手机留在客厅。"],
];

export function seedWechatArticles(calendar: Calendar): WechatArticle[] {
  const short = lines.map(([author, title, summary], index) => ({
    name: `daily-${index + 1}`,
    author,
    title,
    content: `<p>${summary}</p>\n<p style="text-align: center;"><img data-src="${pictureOf("article", title)}"></p>`,
  }));
  return [...wechatTexts, ...short].map(({ name, ...article }, index) => ({
    url: `${wechat}/s/${name}`,
    avatar: pictureOf("article", article.title),
    time: calendar.daysAgo(index, 8, 15),
    ...article,
  }));
}
