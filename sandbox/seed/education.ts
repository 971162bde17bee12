import type { Calendar } from "./calendar";
import { firstId } from "./examples";
import { personName } from "./names";
import { randomOf } from "./random";
import { type Recording, recordingOf } from "./recordings";

/** Something that advisers pass on for their customers to learn from. */
export interface EducationItem {
  id: number;
  /** The platform's course behind it. By this the marketing centre and the morning paper name it. */
  courseId: number;
  type: "VIDEO" | "AUDIO" | "TOPIC";
  title: string;
  summary: string;
  speaker: string;
  /** HTML. */
  introduction?: string;
  /** What a topic consists of. */
  items: EducationItem[];
  /** Of an item: the topic around it. */
  topicId?: number;
  /** A topic has none of its own. */
  recording?: Recording;
  /** Before the sandbox began to count. */
  earlierVisits: number;
  earlierFavours: number;
  time: number;
}

/** An adviser has marked an item. */
export interface Favour {
  itemId: number;
  adviserId: number;
}

type Line = readonly [type: EducationItem["type"], title: string, summary: string];

const lines: readonly Line[] = [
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

const partsOfTopics: Readonly<Record<string, readonly Line[]>> = {
  家庭资产配置十讲: [
    ["AUDIO", "第一讲：先画一张家庭资产表", "存款、房子、保单和欠款，各写在哪一栏。"],
    ["AUDIO", "第二讲：把目标写下来", "三年、十年、三十年，三种钱三种放法。"],
    ["AUDIO", "第三讲：应急的钱留多少", "先算每月的开支，再乘以六。"],
    ["VIDEO", "第四讲：保障在前，收益在后", "一个家庭最先要补的是哪一张保单。"],
    ["AUDIO", "第五讲：固定收益类资产怎么选", "期限、信用和流动性，三个问题问清楚。"],
    ["VIDEO", "第六讲：权益类资产放多少", "能睡得着的比例，才是合适的比例。"],
    ["VIDEO", "第七讲：要不要配置海外资产", "分散的是币种，也是周期。"],
    ["VIDEO", "第八讲：孩子的教育金", "按升学的年份倒着排。"],
    ["VIDEO", "第九讲：养老的钱从哪里来", "三根支柱，一根一根看。"],
    ["AUDIO", "第十讲：每年复盘一次", "四张表，半天时间，全家一起做。"],
  ],
  给企业主的传承课: [
    ["VIDEO", "遗嘱能管住什么", "效力、公证与执行人。"],
    ["VIDEO", "保险金信托怎么设", "从一张保单开始。"],
    ["AUDIO", "家族信托的边界", "能隔离什么，不能隔离什么。"],
  ],
  读懂信托合同: [
    ["VIDEO", "当事人与受益权", "谁出钱，谁管钱，谁拿钱。"],
    ["AUDIO", "费用写在哪几条", "管理费、托管费与业绩报酬。"],
    ["VIDEO", "到期与延期", "哪些情形会晚到账。"],
    ["AUDIO", "信息披露看什么", "季报里最要紧的三行。"],
  ],
};

/** So many ids lie between one topic's parts and the next one's. */
const PARTS = 100;

/** The parts of an item are numbered from 0. */
export const educationPartId = (itemId: number, part: number): number =>
  firstId.educationItem + (itemId - firstId.educationItem + 1) * PARTS + part;

export const platformCourseOf = (itemId: number): number => firstId.platformCourse + itemId - firstId.educationItem;

export function seedEducation(calendar: Calendar): EducationItem[] {
  const random = randomOf("education");
  const itemOf = ([type, title, summary]: Line, id: number, speaker: string, time: number): EducationItem => ({
    id,
    courseId: platformCourseOf(id),
    type,
    title,
    summary,
    speaker,
    items: [],
    recording: type === "TOPIC" ? undefined : recordingOf(type, id),
    earlierVisits: random.int(8, 1600),
    earlierFavours: random.int(0, 90),
    time,
  });
  return lines.map((line, index) => {
    const [, title, summary] = line;
    const item = itemOf(line, firstId.educationItem + index, personName(index + 400), calendar.daysAgo(index * 3, 20));
    // The second topic has nothing to say about itself.
    if (index !== 4) item.introduction = `<p>${summary}</p><p>本期由${item.speaker}主讲，适合第一次认真打理家庭财务的人。</p>`;
    item.items = (partsOfTopics[title] ?? []).map((part, number) => ({
      ...itemOf(part, educationPartId(item.id, number), item.speaker, item.time),
      topicId: item.id,
    }));
    return item;
  });
}
