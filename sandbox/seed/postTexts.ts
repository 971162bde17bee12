/** A post with posters, photos or an article. The text may be empty. */
interface PostText {
  comment: string;
  /** The texts on the pictures. */
  posters?: string[];
  photos?: string[];
  /** The title of the article. */
  article?: string;
}

interface PostCategory {
  name: string;
  realm?: string;
  posts: readonly PostText[];
}

const checkList = `给家里的保单做一次体检，只要十分钟：

1. 把全家的保单找出来，摆在一张桌子上。
2. 看受益人：还是当年写的那位吗？
3. 看缴费账户：卡还在用，余额够吗？
4. 看保额：房贷、学费、父母养老，够不够覆盖？
5. 看联系方式：换过手机号的，记得更新。
6. 拍一张合照发给家人，让他们知道保单在哪里。

哪一条拿不准，私信我，我带着清单上门陪您一起看。`;

/** In the order of their tabs. The newest post of each is the first one. */
export const postCategories: readonly PostCategory[] = [
  {
    name: "早安问候",
    posts: [
      { comment: "早安！今天也从一个小目标开始。", posters: ["早安，从小目标开始"] },
      { comment: "早安。市场有起落，计划有定力。", posters: ["早安，心有定力"] },
      { comment: "", posters: ["早安，好心情"] },
      { comment: "早安。给今天开一个好头，从好好吃早饭开始。", photos: ["晨光"] },
      { comment: "早安，给忙碌的自己留一杯茶的时间。", posters: ["早安，喝杯茶"] },
    ],
  },
  {
    name: "保险小课堂",
    realm: "INS",
    posts: [
      { comment: checkList, posters: ["保单体检", "十分钟清单"] },
      {
        comment: "重疾险和医疗险，不是二选一。一篇文章说清楚各管什么。",
        article: "重疾险和医疗险，一个补收入，一个报账单",
      },
      { comment: "保障先行，日子才有底气。", posters: ["保障先行"] },
      { comment: "", article: "健康告知怎么填，三个原则" },
      { comment: "上一期保险小课堂座无虚席，谢谢每一位到场的朋友！", photos: ["小课堂·签到", "小课堂·提问", "小课堂·合影", "小课堂·茶歇"] },
      { comment: "给孩子买保险，先后顺序比数量更重要。", article: "给孩子买保险的先后顺序" },
      { comment: "三张图看懂百万医疗险。", posters: ["免赔额", "续保条件", "就医绿通"] },
      { comment: "申请理赔，资料一次备齐，少跑两趟。", article: "理赔资料清单，收藏这一篇就够了" },
      { comment: "养老这件事，越早开始越轻松。", posters: ["养老早规划"] },
      { comment: "抽屉里的保单，多久没看过了？", article: "保单放在抽屉里十年，该拿出来看看了" },
      { comment: "退休以后，每个月的账单谁来付？现在就可以算一算。", posters: ["每月有着落"] },
      { comment: "从哪一年开始领，差别比想象中大。", article: "年金险的现金流，从哪一年开始领最划算" },
      { comment: "出门旅行，先给全家加一份意外保障。", posters: ["平安出行"] },
      { comment: "犹豫期是留给您的安心期，想清楚再决定。", posters: ["犹豫期"] },
      { comment: "受益人怎么写？写清楚，就是少一场误会。", posters: ["受益人怎么写"] },
      { comment: "给爸妈的第一份保单，从意外险开始。", posters: ["给爸妈的保单"] },
      { comment: "重疾险的保额够不够？用三到五年的收入粗算一下。", posters: ["保额够不够"] },
      { comment: "等待期里生病怎么办？提前了解，心里不慌。", posters: ["等待期"] },
      { comment: "体检报告有异常，如实告知后也可能投保，先别急着放弃。", posters: ["体检有异常"] },
      { comment: "家里的顶梁柱，自己的保障配齐了吗？", posters: ["守住一个家"] },
      { comment: "教育金先看哪一年要用，再看每年存多少。", posters: ["教育金倒着算"] },
      { comment: "服务不止于签单：从备齐资料到收到结果，我们陪您办完。", photos: ["理赔送到家", "客户来信"] },
      { comment: "续期缴费别忘记，设个提醒最省心。", posters: ["续期提醒"] },
    ],
  },
  {
    name: "财商课堂",
    posts: [
      { comment: "工资到账第一天，做对这一件事就够了。", article: "工资到账第一天，先做这件事" },
      { comment: "家里该留多少活钱？", article: "应急金留多少才安心" },
      { comment: "长期主义，是把简单的事做很久。", posters: ["长期主义"] },
      { comment: "净值高就是贵吗？", article: "看懂净值：一份基金到底值多少钱" },
      { comment: "给波动一点耐心，给时间一点信任。", posters: ["给波动一点耐心"] },
    ],
  },
  // Created for a campaign that hasn't begun yet.
  { name: "客户答谢", posts: [] },
];
