import { imgMsgText } from "@/common/objectUtils/chatTexts";
import { accountOf } from "./accountOf";
import { by, notice, pagesAddress, type ChatScript } from "./chatLines";
import { example } from "./examples";
import { pictureOf } from "./pictureOf";

const own = by(accountOf(example.adviser));
const visitor = by(example.visitorsChat.sender);

/** The address of the article "应急金留多少才安心". The article is older than the message with this address. */
const article = `${pagesAddress}/share/discoverNews?value=article-12&faId=${example.adviser.outId}`;

/** Three pages of messages, with all kinds of content. */
export const chatWithVisitor: ChatScript = [
  {
    at: [15, 11, 5],
    lines: [
      notice("你们已成为好友，现在可以开始聊天了"),
      visitor("林经理您好，我在早报里看到您的名片，就加过来了"),
      own("您好[握手] 我是天维财富的林晓峰，很高兴认识您"),
      visitor("那篇讲养老的文章写得挺实在，我想先了解了解"),
      own("没问题。主要是给自己准备，还是给家里老人看看？"),
      visitor("给自己，今年四十六了，再不想就晚了[流汗]"),
      own("一点不晚，离退休还有十几年，正是安排的好时候"),
      visitor("就是不太懂，怕买错"),
      own("先不着急买。您有空算一算，退休以后每个月大概要用多少，我帮您倒推"),
      visitor("行，我回去跟爱人商量商量"),
    ],
  },
  {
    at: [13, 20, 12],
    lines: [
      visitor("林经理，这个点打扰了"),
      own("不打扰，您说"),
      visitor("我们俩算了下，退休以后一个月一万二就够用了"),
      own("好的，扣掉社保，每个月的缺口不算大，我明天把测算结果发您"),
      visitor("麻烦了[合十]"),
    ],
  },
  {
    at: [12, 9, 40],
    lines: [
      own("早上好，先说结论：照现在的存法，到六十岁大约差八十万"),
      visitor("这么多啊[惊讶]"),
      own("听着多，摊到十四年里，假设年化 3%，每个月存不到四千就能补上。这只是测算，实际会有高低"),
      visitor("不到四千倒是可以"),
      visitor("我现在的钱基本都在银行定期"),
      own("什么时候到期？"),
      visitor("两笔，一笔下个月，一笔明年六月"),
      own("那等下个月那笔到期前我们再细聊，千万别提前支取，利息会亏"),
      visitor("听您这么说我就放心了[强]"),
    ],
  },
  {
    at: [6, 16, 5],
    lines: [visitor("现在方便打电话吗？想问问孩子留学的事"), own("方便，我打给您")],
  },
  {
    at: [6, 16, 42],
    lines: [
      own("刚才聊的我记下了：孩子明年留学，留一部分美元，其余的以稳健为主"),
      visitor("对，就是这个意思"),
      visitor("学费一年四十万左右，先准备两年的"),
      own("明白，我整理一份教育金规划的案例给您参考"),
    ],
  },
  {
    at: [4, 12, 30],
    lines: [
      visitor(imgMsgText(pagesAddress + pictureOf("book", "留学费用清单"))),
      visitor("学校把费用清单发来了，您帮我看看"),
      own("收到。住宿费是按学期付的，不用一次换那么多美元，可以分两次"),
      visitor("原来如此，差点一次全换了"),
    ],
  },
  {
    at: [3, 10, 15],
    lines: [own(`这篇讲应急金留多少，不长，您有空可以看看 ${article}`), visitor("好的，晚上看")],
  },
  {
    at: [3, 21, 48],
    lines: [
      visitor("看完了，家里还真得留出半年的开支，之前没想过[鼓掌]"),
      notice(`对方看了您分享的文章，可以邀请对方参加近期的活动 [查看活动](action://activity/detail?no=${example.activityNo})`),
    ],
  },
  {
    at: [2, 9, 20],
    lines: [own("过几天我们有一场资产配置沙龙，您和爱人有空的话一起来坐坐？"), visitor("我问问她，应该可以")],
  },
  {
    at: [1, 17, 2],
    lines: [
      own("您要的教育金规划案例整理好了"),
      { ...own(""), picture: pictureOf("book", "教育金规划案例") },
      own("这家的情况和您很像，孩子也要出国读书，重点看中间的时间表"),
      visitor("这个时间表清楚，比我自己瞎琢磨强多了"),
      visitor("我和家里人商量一下，过两天给您答复"),
      own("不着急，有问题随时找我[微笑]"),
      visitor("好嘞，您也早点下班"),
    ],
  },
];
