interface AffairsKind {
  /** The country to which the service relates. */
  country?: string;
  labels: readonly string[];
}

const kinds: readonly (readonly [name: RegExp, kind: AffairsKind])[] = [
  [/新加坡/, { country: "新加坡", labels: ["13O/13U 方案", "专属银行开户", "税务筹划"] }],
  [/香港/, { country: "中国香港", labels: ["资格评估", "全程代办"] }],
  [/留学|夏令营/, { country: "英国", labels: ["一对一规划", "文书指导", "面试辅导", "签证协助"] }],
  [/体检|医院/, { labels: ["三甲专家", "免排队", "报告解读"] }],
  [/遗嘱|股权|税务/, { labels: ["律师团队", "严格保密"] }],
];

/** Recognises the kind of an affairs service by its name. */
export const affairsKindOf = (name: string): AffairsKind => kinds.find(([word]) => word.test(name))?.[1] ?? { labels: ["专人跟进"] };

/** The steps that the page of each affairs service shows. */
export const affairsSteps = [
  "与专属顾问沟通需求，确认服务范围",
  "签订服务协议，支付首期费用",
  "专人办理并定期反馈进度，完成后交付全部文件",
];
