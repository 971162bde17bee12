import type { Calendar } from "./calendar";
import { firstId } from "./examples";

/** A short read on how to handle one's wealth, which the platform publishes for all enterprises. */
export interface WealthArticle {
  id: string;
  title: string;
  summary: string;
  /** The outlet or the column. */
  channel?: string;
  hasPicture: boolean;
  time: number;
}

type Line = readonly [days: number, title: string, summary: string, channel?: string];

const lines: readonly Line[] = [
  [0, "存款利率再降，稳健的钱可以去哪里", "期限、流动性与收益，先想清楚最在意哪一个。", "天维财富"],
  [2, "给父母买保险之前，先把这三张体检报告放在一起看：健康告知里最容易漏掉的几项", "如实告知不等于什么都写。", "家庭保障研究中心"],
  [4, "黄金又创新高，现在还能不能买", "把它当保险，而不是当彩票。", "市场观察"],
  [7, "一家三口的年度财务体检表", "一页纸，十分钟，四个数字。"],
  [12, "企业主如何把公司的钱和家里的钱分开", "混在一起的那一天，风险就跟着回家了。", "家族办公室周刊"],
  [19, "第一次买私募，合同里要看哪几条", "开放期、预警线与业绩报酬。", "投资者课堂"],
  [33, "孩子成年之后，教育金账户怎么处理", "别急着取出来，先看看这三种用法。", "天维财富"],
  [61, "退休前五年的资产该怎么调", "先锁定每月的生活费，再谈剩下的。", "养老金融"],
  [150, "读懂家族信托的三份文件", "信托合同、意愿书与受益人名册。", "家族办公室周刊"],
  [420, "遗嘱、保险和信托，传承三件套怎么搭", "各管一段，缺一不可。", "天维财富研究院"],
];

export const seedWealthArticles = (calendar: Calendar): WealthArticle[] =>
  lines.map(([days, title, summary, channel], index) => ({
    id: `CF${firstId.wealthArticle + index}`,
    title,
    summary,
    channel,
    hasPicture: index % 5 !== 3,
    time: calendar.daysAgo(days, 9),
  }));
