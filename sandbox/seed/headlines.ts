import type { Calendar } from "./calendar";
import { firstId } from "./examples";

/** The morning paper of one day. */
export interface Headline {
  id: number;
  title: string;
  time: number;
}

const titles = [
  "央行开展逆回购操作，消费板块回暖；北向资金连续三日净流入",
  "制造业景气回升，长端利率小幅下行",
  "年末资金面平稳，黄金价格再创阶段新高",
  "多地优化购房政策，信托产品发行升温",
  "医药板块领涨，公募基金调仓转向均衡",
  "美元指数回落，港股通成交活跃",
  "养老金融新规征求意见，个人养老金账户扩围",
];

/** The newest first. */
export function seedHeadlines(calendar: Calendar): Headline[] {
  return titles.map((title, days) => ({ id: firstId.headline + titles.length - 1 - days, title, time: calendar.daysAgo(days, 7, 30) }));
}
