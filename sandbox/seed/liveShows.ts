import type { Calendar } from "./calendar";
import { firstId } from "./examples";
import { personName } from "./names";

export interface LiveShow {
  id: number;
  title: string;
  brief: string;
  speaker: string;
  start: number;
  /** A key of `LiveShowStatus`. */
  status: 1 | 2 | 3 | 4;
}

const HOUR = 3_600_000;

const lines: readonly (readonly [title: string, brief: string])[] = [
  ["年末资产配置直播：明年的钱放哪里", "首席经济学家与您聊聊利率、黄金和权益市场。"],
  ["家族信托答疑专场", "律师在线解答设立、变更与税务问题。"],
  ["重疾险理赔案例复盘", "三个真实案例，看懂条款里的每一个字。"],
  ["量化对冲策略开放日", "基金经理现场演示风控流程。"],
  ["亲子财商课堂", "带着孩子一起认识钱。"],
  ["海外配置：美元资产还能不能买", "汇率、税务与合规路径。"],
];

/** One is on the air, one is announced, the others can be seen again or are over. */
export function seedLiveShows(calendar: Calendar): LiveShow[] {
  const states = [2, 1, 4, 3, 4, 3] as const;
  return lines.map(([title, brief], index) => ({
    id: firstId.liveShow + index,
    title,
    brief,
    speaker: personName(index + 430),
    start: index === 0 ? calendar.now - HOUR / 2 : index === 1 ? calendar.now + 26 * HOUR : calendar.daysAgo(index * 4, 19, 30),
    status: states[index] ?? 3,
  }));
}
