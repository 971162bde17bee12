import { enumType } from "@/common/enumType";

const steps = [
  "见面之前，用一句话写下这次要说明白的事，写不出来就先别约。",
  "先问再讲：家里谁做主、这笔钱什么时候要用、以前在哪里吃过亏。",
  "只讲两个方案，把差别放在同一张表里，让客户自己圈。",
  "当天晚上发一条总结，写清三件事：说过什么、答应了什么、下次什么时候聊。",
];

const questions = [
  ["客户问到没有把握的地方怎么办？", "直接说“我回去核实，明天中午前答复您”，然后真的在中午之前答复。"],
  ["能不能给客户看过往业绩？", "可以，同时把同一时期的最大回撤放在旁边，并说明过往业绩不代表未来表现。"],
  ["资料可以转发给客户吗？", "标有“仅限内部”的不可以。其余的请从工作台转发，这样客户看到的总是最新一版。"],
] as const;

const introduction =
  "<p>适合入职三年以内的顾问，也适合想换一种讲法的老同事。</p><p>看的时候手边放一支笔：每讲到一位客户，就写下自己手上最像他的那一位。</p>";

/** Returns the text below a course's summary as HTML. For an article this is the whole content. */
export function courseText(type: number): string {
  if (type !== enumType.collegeType.GRAPHIC_CONTENT) return introduction;
  const list = steps.map((step) => `<li>${step}</li>`).join("");
  const answers = questions.map(([question, answer]) => `<p><strong>${question}</strong></p><p>${answer}</p>`).join("");
  return `<h3>四个步骤</h3><ol>${list}</ol><h3>常见的问题</h3>${answers}<p>读完之后，挑一位这周要见的客户试一次。</p>`;
}
