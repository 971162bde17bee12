import type { Calendar } from "./calendar";
import { pictureOf } from "./pictureOf";
import { wechatTexts } from "./wechatTexts";

/** An article of a WeChat official account, as WeChat serves it. */
export interface WechatArticle {
  url: string;
  title: string;
  /** The name of the official account. */
  author: string;
  /** A path. */
  avatar: string;
  time: number;
  /** HTML. Pictures have their path in `data-src`. */
  content: string;
  /** Shown by WeChat if the article has no text, for example after its removal. */
  notice?: string;
}

const wechat = "https://mp.weixin.qq.com";

/** The name of the enterprise's own account. */
export const ownAccount = "天维财富";

/** The targets of redirects, by address. WeChat's short links are such redirects. */
export const wechatRedirects: Readonly<Record<string, string>> = {
  [`${wechat}/s/short-link`]: `${wechat}/s/deposit-rates`,
  [`${wechat}/s/leads-away`]: "https://example.com/article",
};

type Line = readonly [account: string, title: string, ...paragraphs: string[]];

const lines: readonly Line[] = [
  [
    ownAccount,
    "一张表看懂养老的三根支柱",
    "基本养老金保底，企业年金补充，个人养老金由自己说了算。三根支柱缺了哪一根，都可以从今天补起。",
    "先查基本养老金：在社保的手机应用里，可以看到缴了多少年、现在退休大约能领多少。",
    "再问单位有没有企业年金，离职时怎么转。最后看个人养老金：每年最多存 12000 元，缴存时可以抵扣个人所得税。",
  ],
  [
    ownAccount,
    "换工作以后，社保和公积金怎么接上",
    "断缴一个月，影响可能是一年。入职前先问清楚三件事。",
    "一问新单位从哪个月开始缴，二问公积金的比例，三问原来的账户怎么转。",
    "中间有空档的，可以按灵活就业人员的身份先缴上。买房、落户看的往往是连续缴纳的时间。",
  ],
  [
    ownAccount,
    "给父母的第一份体检报告，该看哪几行",
    "血压、血糖、血脂之外，还有两个常被忽略的指标。",
    "一个是骨密度，关系到会不会一摔就骨折；另一个是肾功能，长期吃药的老人每年都该查。",
    "有箭头不必慌，先看是不是和去年一样。写着“建议复查”的，陪着去一趟。",
  ],
  [
    ownAccount,
    "基金定投满三年，要不要停",
    "停不停，不看赚了多少，看当初为了什么开始。",
    "为孩子上学存的，离用钱还有两年，就该一点一点往稳的地方挪。",
    "为养老存的，时间还长，可以继续。但每年看一次它占家里资产的几成，太多了就减一些。",
  ],
  [
    ownAccount,
    "奖金到账前，先把这三笔钱留出来",
    "税、保费和下一年的学费，先放进单独的账户。",
    "剩下的钱放一个星期，再决定怎么用。想买的东西一个星期后还想买，才是真的需要。",
  ],
  [
    ownAccount,
    "签字之前，多说一句“我再考虑考虑”",
    "好的方案不怕多想一晚。把还没问出口的那个问题写下来，第二天问清楚。",
    "最该问清楚的三件事：最坏会亏多少，急用钱时能不能取，一共要付哪些费用。",
    "如果对方说“过了今天就没有了”，那就更不用着急。",
  ],
  [
    ownAccount,
    "家里的保单，每年也要拿出来晒一晒",
    "受益人、联系方式、缴费账户，每年核对一次。",
    "把每张保单的第一页拍下来，放进家庭相册里，让家人也知道找谁理赔。",
  ],
  [
    ownAccount,
    "天维财富开放日：走进家族办公室",
    "一天时间，看一份家庭资产配置方案是怎么做出来的。",
    "上午，顾问用一个虚构的家庭讲解配置的步骤；下午，可以带着自己家的问题一对一咨询。",
    "每期名额有限，请向您的理财师报名。",
  ],
  [
    ownAccount,
    "养老社区探访记：我们替您住了三天",
    "伙食、医护、邻居，好不好，住过才知道。",
    "第一天看环境：走廊有没有扶手，夜里按铃多久有人来。第二天看吃饭：菜单一周不重样，也有软食。",
    "第三天和住户聊天。他们说得最多的不是设施，而是有人一起打牌。签约之前，建议也带父母去试住。",
  ],
  [
    "理财小院",
    "存单快到期了，续还是不续",
    "先看这笔钱下一次什么时候用，再看利率。",
    "一年内要用的，存短一点，哪怕利率低一些；三年都不动的，再比较长期存单和其他产品。",
    "到期前记得看一眼是不是约定了自动转存。",
  ],
  [
    "理财小院",
    "一个家庭到底需要几张信用卡",
    "两张足够：一张日常，一张备用，账单日错开半个月。",
    "不用的卡，打电话注销，不要只是剪掉。年费和忘还的零头，都会影响信用记录。",
  ],
  [
    "城南读书会",
    "读书会笔记：一条鱼讲清楚的储蓄",
    "没有存下来的鱼，就没有后来的渔网。",
    "岛上的人每天捕一条、吃一条。直到有人饿着肚子攒下两条，才有时间去织一张网。",
    "大家讨论最久的问题是：网坏了怎么办？所以，鱼也不能全换成网。",
  ],
  [
    "城南读书会",
    "孩子问“我们家有钱吗”，怎么回答",
    "说数字不如说选择：我们把钱花在了哪些更重要的事上。",
    "可以带孩子一起做一次选择：这个月的预算，是去一次游乐园，还是买那套书？",
    "知道钱有限，比知道钱有多少更重要。",
  ],
  ["健康早知道", "睡前一小时，做这件小事胜过吃补品", "把手机留在客厅。", "床头放一本纸书，灯光调暗。坚持两个星期，多数人会发现入睡快了。"],
];

export function seedWechatArticles(calendar: Calendar): WechatArticle[] {
  const short = lines.map(([author, title, ...paragraphs], index) => ({
    name: `daily-${index + 1}`,
    author,
    title,
    content: `${paragraphs.map((text) => `<p>${text}</p>`).join("\n")}\n<p style="text-align: center;"><img data-src="${pictureOf("article", title)}"></p>`,
  }));
  return [...wechatTexts, ...short].map(({ name, ...article }, index) => ({
    url: `${wechat}/s/${name}`,
    avatar: pictureOf("article", article.title),
    time: calendar.daysAgoOnWorkday(index, 8, 59 - index * 3),
    ...article,
  }));
}
