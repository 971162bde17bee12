import { enumType } from "@/common/enumType";
import { courseTexts } from "./courseTexts";
import { talkCourses } from "./talkCourses";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

/** `shelf` is the name of a shelf or of one of its parts. */
type Line = readonly [shelf: string, type: number, title: string, summary: string];

const lines: readonly Line[] = [
  ["新人起步", VIDEO_CONTENT, "新人必修课", "入职第一周要知道的人、事和系统。"],
  ["合规必修", GRAPHIC_CONTENT, "合规展业十问", "能说什么、不能说什么，一问一答。"],
  ["新人起步", TOPIC_CONTENT, "三十天成长营", "第一个月的八门课，从名片到第一单。"],
  ["新人起步", VIDEO_CONTENT, "第一次约见客户，准备到什么程度才算够（附出门前的检查清单和三种开场白示范）", "把紧张留在出门之前。"],
  ["新人起步", AUDIO_CONTENT, "老顾问的一天", "跟着从业十五年的前辈走一遍日程。"],
  ["新人起步", GRAPHIC_CONTENT, "智能名片怎么发，客户才会点开", "头像、签名和发送时间都有讲究。"],
  ["固定收益", VIDEO_CONTENT, "读懂一份信托计划", "交易结构、增信措施和还款来源。"],
  ["固定收益", GRAPHIC_CONTENT, "城投债还能不能买", "看区域、看层级、看期限。"],
  ["固定收益", AUDIO_CONTENT, "利率下行时怎么讲固收", "把久期讲成客户听得懂的话。"],
  ["私募证券", VIDEO_CONTENT, "量化策略的钱从哪里来", "中性、指增与多策略的区别。"],
  ["私募证券", GRAPHIC_CONTENT, "净值回撤的那几天，该对客户说什么", "先说事实，再说安排。"],
  ["私募证券", TOPIC_CONTENT, "私募基金入门六讲", "从合格投资者到投后报告。"],
  ["私募证券", AUDIO_CONTENT, "CTA 与股票为什么走势相反", "用一次真实行情讲明白。"],
  ["保险保障", VIDEO_CONTENT, "重疾险条款逐条看", "等待期、多次赔付与豁免。"],
  ["保险保障", GRAPHIC_CONTENT, "增额终身寿的现金价值表怎么读", "三个年份，三个数字。"],
  ["保险保障", VIDEO_CONTENT, "年金险适合谁", "从养老缺口算起。"],
  ["家族信托与遗产安排", TOPIC_CONTENT, "家族信托从零到一", "设立、变更、分配，一次讲全。"],
  ["家族信托与遗产安排", VIDEO_CONTENT, "保险金信托的两种架构", "投保人要不要变更。"],
  ["家族信托与遗产安排", GRAPHIC_CONTENT, "遗嘱、赠与和信托：三条路的时间与税费", "一张表放在客户面前。"],
  ["海外配置", AUDIO_CONTENT, "美元资产还能不能配", "汇率、利差与合规额度。"],
  ["海外配置", GRAPHIC_CONTENT, "税务居民身份的常见误会", "住满多少天，不是唯一标准。"],
  ["宏观", VIDEO_CONTENT, "一张图看懂社融", "钱从哪里来，到哪里去。"],
  ["宏观", AUDIO_CONTENT, "央行的工具箱", "逆回购、降准和降息各管什么。"],
  ["宏观", GRAPHIC_CONTENT, "资产配置报告解读", "把三十页讲成五分钟。"],
  ["行业", VIDEO_CONTENT, "创新药出海的新阶段", "从授权到共同开发。"],
  ["行业", GRAPHIC_CONTENT, "新能源产业链还剩哪些机会", "产能出清之后看什么。"],
  ["合规必修", VIDEO_CONTENT, "双录全流程示范", "一次录好，不用返工。"],
  ["合规必修", GRAPHIC_CONTENT, "客户信息保护守则", "截图、转发与离职交接。"],
  ["合规必修", AUDIO_CONTENT, "反洗钱案例三则", "都发生在最普通的一天。"],
];

/** Parts of topics. They come last, so that all other courses keep their ids. */
const laterLines: readonly Line[] = [
  ["私募证券", VIDEO_CONTENT, "谁能买私募基金：合格投资者怎么认定", "标准、材料和常见的误会。"],
  ["私募证券", AUDIO_CONTENT, "投后报告里最要紧的三页", "十分钟读完，一句话告诉客户。"],
  ["私募证券", TOPIC_CONTENT, "私募基金合同精读", "费用、赎回和止损，三处讲透。"],
  ["私募证券", GRAPHIC_CONTENT, "管理费和业绩报酬怎么算", "盈利和亏损各算一遍。"],
  ["私募证券", VIDEO_CONTENT, "封闭期、开放日和赎回", "钱什么时候能拿回来。"],
  ["私募证券", GRAPHIC_CONTENT, "预警线和止损线", "净值跌到哪里，会发生什么。"],
  ["家族信托与遗产安排", VIDEO_CONTENT, "设立家族信托的五个步骤", "从第一次沟通到财产交付。"],
];

const withText = ([shelf, type, title, summary]: Line) => [shelf, type, title, summary, courseTexts[title] ?? ""] as const;

export const courseLines = [...lines.map(withText), ...talkCourses, ...laterLines.map(withText)];
