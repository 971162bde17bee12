import { enumType } from "@/common/enumType";

interface Situation {
  title: string;
  summary: string;
  /** The customer's thought, a good first sentence of the adviser, and one to avoid. */
  thought: string;
  opening: string;
  mistake: string;
}

const situations: readonly Situation[] = [
  {
    title: "客户说“再考虑考虑”",
    summary: "听懂没有说出口的那一半。",
    thought: "多半不是价格，而是还有一个问题没问出口，或者要和家里人商量。",
    opening: "应该的。您要考虑的，是产品本身，还是这笔钱的用途？",
    mistake: "额度马上就没有了。",
  },
  {
    title: "客户嫌收益低",
    summary: "先问和什么比。",
    thought: "他心里有一个参照：朋友说的数字、前几年的存款，或者刚看到的广告。",
    opening: "您是和哪一款比？我们把期限和风险放在一起看。",
    mistake: "我们还有收益更高的。",
  },
  {
    title: "老客户很久没有回消息",
    summary: "从一件具体的小事开始。",
    thought: "群发的问候看多了，他不确定这一条是不是写给他的。",
    opening: "您上次说女儿在选学校，后来定下来了吗？",
    mistake: "好久不见，最近有空聊聊理财吗？",
  },
  {
    title: "产品到期，资金要转走",
    summary: "把到期日当成约见日。",
    thought: "钱可能已经有了用处，也可能只是没有人告诉他还能怎么安排。",
    opening: "这笔钱接下来要派什么用场？要用的话，我先帮您确认到账时间。",
    mistake: "转走多可惜，续上吧。",
  },
  {
    title: "转介绍来的客户第一次见面",
    summary: "别急着讲产品。",
    thought: "他信任的是介绍人，还不是您。他也不希望介绍人知道自己的财务情况。",
    opening: "今天聊的内容只有我们两个人知道，对介绍您来的朋友我也不会提。",
    mistake: "您朋友在我这里买了不少。",
  },
  {
    title: "夫妻两人意见不一样",
    summary: "让两个人都说完。",
    thought: "争的常常不是产品，而是谁的担心没有被听见。",
    opening: "我先分别记下两位最担心的一件事，再看有没有都能接受的安排。",
    mistake: "这件事还是听先生的吧。",
  },
  {
    title: "客户只认银行存款",
    summary: "从期限聊起，不从收益聊起。",
    thought: "他吃过亏，或者见过别人吃亏。对他来说，不亏比多赚重要。",
    opening: "存款很好。我们看看哪几笔快到期，到期日能不能错开。",
    mistake: "存款跑不赢通胀，越存越亏。",
  },
  {
    title: "企业主没有时间见面",
    summary: "十分钟也能谈一件事。",
    thought: "他不是没有时间，而是不确定这次见面值不值得。",
    opening: "我只占您十分钟，只谈公司账户和家庭账户怎么分开这一件事。",
    mistake: "您什么时候方便，我随时都行。",
  },
  {
    title: "客户在朋友圈点了赞",
    summary: "线索当天跟进最有效。",
    thought: "他对这个话题有一点兴趣，但还没有准备好被推销。",
    opening: "那篇文章里有一张表，我把空白的发您，自己填一填也有用。",
    mistake: "看到您点赞了，要不要买一份？",
  },
  {
    title: "活动结束之后",
    summary: "三天之内做完三件事。",
    thought: "现场听懂了，回家就忘了一半，问题却多了一个。",
    opening: "您在现场问的那个问题，老师又补充了两点，我整理好发给您。",
    mistake: "昨天讲的产品，您定了吗？",
  },
  {
    title: "客户亏了钱来问责",
    summary: "先接住情绪，再讲数据。",
    thought: "他气的不只是亏损，还有跌的时候没有人告诉他。",
    opening: "这段时间我联系得不够，是我的问题。我们先把现在的情况看清楚。",
    mistake: "合同里写了风险自担。",
  },
  {
    title: "客户的孩子要出国",
    summary: "教育金和保障一起看。",
    thought: "他担心的先是安全，然后是汇率，最后才是投资。",
    opening: "第一年的学费和生活费什么时候要交？我们按交费的日子倒着排。",
    mistake: "现在汇率低，赶紧多换一点。",
  },
  {
    title: "全职太太做主的家庭",
    summary: "安全感比收益率重要。",
    thought: "她管着全家的开支，却很少有一笔写着自己名字的钱。",
    opening: "家里的安排里，哪一部分是留给您自己的？",
    mistake: "要不要先问问您先生？",
  },
  {
    title: "客户要退休了",
    summary: "现金流比总资产重要。",
    thought: "他习惯了每个月有工资，突然要花存下来的钱，心里不踏实。",
    opening: "我们先算每个月固定进来多少、固定出去多少，差额再来安排。",
    mistake: "退休金不够用，得多买一点。",
  },
  {
    title: "年度资产检视",
    summary: "一页纸讲清一年。",
    thought: "他想知道的是三件事：比去年多了还是少了，为什么，接下来要不要动。",
    opening: "一页纸，先看结果，再看原因，最后看要不要调整。",
    mistake: "给您准备了三十页的报告。",
  },
];

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT } = enumType.collegeType;

const angles = [
  [
    VIDEO_CONTENT,
    "第一句怎么说",
    ({ thought, opening }: Situation) => `<p>${thought}</p><p>视频里的顾问是这样开口的：“${opening}”看完以后，换成自己的话说一遍。</p>`,
  ],
  [
    AUDIO_CONTENT,
    "录音复盘",
    ({ thought, mistake }: Situation) =>
      `<p>${thought}</p><p>录音由两位同事按真实经历重新演绎。请留意“${mistake}”这一句之后，客户的语气有什么变化。</p>`,
  ],
  [
    GRAPHIC_CONTENT,
    "话术卡片",
    ({ thought, opening, mistake }: Situation) =>
      `<h3>客户在想什么</h3><p>${thought}</p><h3>可以这样开口</h3><p>“${opening}”</p><h3>尽量不要说</h3><p>“${mistake}”</p>`,
  ],
] as const;

/** Courses on talks with customers, enough for three pages. */
export const talkCourses = situations.flatMap((situation) =>
  angles.map(([type, angle, textOn]) => ["客户经营", type, `${situation.title}：${angle}`, situation.summary, textOn(situation)] as const),
);
