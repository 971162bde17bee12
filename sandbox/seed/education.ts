import type { Calendar } from "./calendar";
import { firstId } from "./examples";
import { personName } from "./names";
import { randomOf } from "./random";

/** Something that advisers pass on for their customers to learn from. */
export interface EducationItem {
  id: number;
  type: "VIDEO" | "AUDIO" | "TOPIC";
  title: string;
  summary: string;
  speaker: string;
  /** What it consists of, each with a kind of its own. */
  episodes: { type: "VIDEO" | "AUDIO"; title: string }[];
  seconds: number;
  visits: number;
  time: number;
}

const lines: readonly (readonly [type: EducationItem["type"], title: string, summary: string])[] = [
  ["TOPIC", "家庭资产配置十讲", "从一张家庭资产表开始，把钱分成四份来打理。"],
  ["VIDEO", "利率下行，存款该怎么放", "三分钟看懂期限、流动性与收益的取舍。"],
  ["AUDIO", "财经晚八点：一周市场回顾", "睡前十分钟，听懂这一周。"],
  ["VIDEO", "保险买对顺序，比买多更重要", "先大人后小孩，先保障后储蓄。"],
  ["TOPIC", "给企业主的传承课", "遗嘱、保险金信托与家族信托，各管哪一段。"],
  ["AUDIO", "基金定投的三个误区", "什么时候该停，什么时候该加。"],
  ["VIDEO", "一张图看懂个人养老金", "每年一万二，税省在哪里。"],
  ["AUDIO", "财经晚八点：美联储议息之后", "汇率、黄金与海外资产的下一步。"],
  ["VIDEO", "孩子的教育金，什么时候开始准备都不晚（家长必看的时间表与三种准备方式）", "按升学年份倒推每月该存多少。"],
  ["TOPIC", "读懂信托合同", "条款逐条讲，风险看得见。"],
];

export function seedEducation(calendar: Calendar): EducationItem[] {
  const random = randomOf("education");
  return lines.map(([type, title, summary], index) => ({
    id: firstId.educationItem + index,
    type,
    title,
    summary,
    speaker: personName(index + 400),
    episodes: type === "TOPIC" ? partsOf(title) : [{ type, title: summary }],
    seconds: random.int(120, 900),
    visits: random.int(8, 1600),
    time: calendar.daysAgo(index * 3, 20),
  }));
}

/** The parts of an item are numbered from 0. */
export const educationPartId = (itemId: number, part: number): number => itemId * 100 + part;

const partsOf = (title: string) =>
  ["先看清自己", "把目标写下来", "选对工具", "每年复盘一次"].map((part, index) => ({
    type: index % 2 ? ("AUDIO" as const) : ("VIDEO" as const),
    title: `${title} 第${index + 1}讲：${part}`,
  }));
