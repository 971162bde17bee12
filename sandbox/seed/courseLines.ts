import { enumType } from "@/common/enumType";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

/** `shelf` is the name of a shelf or of one of its parts. */
type Line = readonly [shelf: string, type: number, title: string, summary: string];

const lines: readonly Line[] = [
  ["新人起步", VIDEO_CONTENT, "新人必修课", "入职第一周要知道的人、事和系统。"],
  ["合规必修", GRAPHIC_CONTENT, "合规展业十问", "能说什么、不能说什么，一问一答。"],
  ["新人起步", TOPIC_CONTENT, "三十天成长营", "每天二十分钟，从名片到第一单。"],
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
  ["宏观", GRAPHIC_CONTENT, "四季度资产配置报告解读", "把三十页讲成五分钟。"],
  ["行业", VIDEO_CONTENT, "创新药出海的新阶段", "从授权到共同开发。"],
  ["行业", GRAPHIC_CONTENT, "新能源产业链还剩哪些机会", "产能出清之后看什么。"],
  ["合规必修", VIDEO_CONTENT, "双录全流程示范", "一次录好，不用返工。"],
  ["合规必修", GRAPHIC_CONTENT, "客户信息保护守则", "截图、转发与离职交接。"],
  ["合规必修", AUDIO_CONTENT, "反洗钱案例三则", "都发生在最普通的一天。"],
];

const situations = [
  ["客户说“再考虑考虑”", "听懂没有说出口的那一半。"],
  ["客户嫌收益低", "先问和什么比。"],
  ["老客户很久没有回消息", "从一件具体的小事开始。"],
  ["产品到期，资金要转走", "把到期日当成约见日。"],
  ["转介绍来的客户第一次见面", "别急着讲产品。"],
  ["夫妻两人意见不一样", "让两个人都说完。"],
  ["客户只认银行存款", "从期限聊起，不从收益聊起。"],
  ["企业主没有时间见面", "十分钟也能谈一件事。"],
  ["客户在朋友圈点了赞", "线索当天跟进最有效。"],
  ["活动结束之后", "三天之内做完三件事。"],
  ["客户亏了钱来问责", "先接住情绪，再讲数据。"],
  ["客户的孩子要出国", "教育金和保障一起看。"],
  ["全职太太做主的家庭", "安全感比收益率重要。"],
  ["客户要退休了", "现金流比总资产重要。"],
  ["年底资产检视", "一页纸讲清一年。"],
] as const;

const angles = [
  [VIDEO_CONTENT, "第一句怎么说"],
  [AUDIO_CONTENT, "真实录音复盘"],
  [GRAPHIC_CONTENT, "话术卡片"],
] as const;

/** Courses on talks with customers, enough for three pages. */
const talks: readonly Line[] = situations.flatMap(([situation, summary]) =>
  angles.map(([type, angle]): Line => ["客户经营", type, `${situation}：${angle}`, summary]),
);

export const courseLines = [...lines, ...talks];
