import { accountOf } from "./accountOf";
import type { Chat } from "./Chat";
import { by, notice, serviceAccount, type ChatScript } from "./chatLines";
import { chatWithVisitor } from "./chatWithVisitor";
import { example } from "./examples";
import { pictureOf } from "./pictureOf";

interface SeededChat extends Pick<Chat, "members" | "group"> {
  /** Only for groups. */
  id?: string;
  script: ChatScript;
  /** The number of lines that an account hasn't read yet. */
  unread?: Record<string, number>;
}

const adviser = accountOf(example.adviser);
const independent = accountOf(example.independentAdviser);
const expertColleague = accountOf(example.expertColleague);
/** The account of 谢婉清. */
const newColleague = accountOf({ id: example.expertColleague.id + 1 });
const { sender: colleague } = example.colleaguesChat;
const { sender: expert } = example.expertsChat;
const { sender: withdrawing } = example.withdrawnChat;
const { sender: speaking } = example.voiceChat;
const { ownGroup, colleaguesGroup } = example;

const lin = by(adviser);
const zheng = by(colleague);
const liang = by(expertColleague);
const xie = by(newColleague);
const shen = by(expert);

const groups: SeededChat[] = [
  {
    id: ownGroup.sender,
    group: { name: ownGroup.title },
    members: [adviser, colleague, expertColleague, expert],
    script: [
      {
        at: [2, 14, 0],
        lines: [
          notice("林晓峰邀请郑鹏飞、梁雨桐、沈文娟加入了群聊"),
          lin("资产配置沙龙的事，我们在这里对一下分工"),
          zheng("我负责签到和引导，客户名单明天核对完"),
          liang("茶歇订好了，比报名人数多备了几份"),
          shen("我讲四十分钟，留二十分钟提问。封面先发大家看看"),
          { ...shen(""), picture: pictureOf("book", "把家里的钱安排好") },
          lin("辛苦沈老师[合十]"),
        ],
      },
      { at: [1, 18, 20], lines: [zheng("名单核对好了，都确认到场"), liang("收到，投影我明天下午去试一下")] },
    ],
    unread: { [colleague]: 1 },
  },
  {
    id: colleaguesGroup.sender,
    group: { name: colleaguesGroup.title },
    members: [colleague, adviser, newColleague],
    script: [
      {
        at: [4, 17, 45],
        lines: [
          notice("郑鹏飞邀请林晓峰、谢婉清加入了群聊"),
          zheng("下次早会轮到我分享，题目定了：怎么回访老客户"),
          xie("期待，我正好有两位客户好久没联系了"),
          lin("可以讲讲你上个月那位转介绍的客户"),
          zheng("好主意，我加进去[OK]"),
        ],
      },
    ],
  },
];

const singleChats: SeededChat[] = [
  { members: [adviser, example.visitorsChat.sender], script: chatWithVisitor },
  {
    members: [adviser, colleague],
    script: [
      {
        at: [1, 15, 20],
        lines: [zheng("峰哥，这次沙龙我这边有六位客户想来"), lin("好，都放进名单里"), zheng("[OK]")],
      },
      { at: [1, 20, 35], lines: [lin("六位里有两位想听听信托"), lin("你能准备十分钟吗？")] },
    ],
    unread: { [colleague]: 2 },
  },
  {
    members: [adviser, expert],
    script: [
      {
        at: [5, 10, 30],
        lines: [
          lin("沈老师，客户的孩子明年留学，想留一部分美元，放在哪里合适？"),
          shen("先看什么时候用。一年以内要交的学费放存款，别为一点收益担汇率以外的风险"),
          lin("明白，谢谢沈老师[握手]"),
        ],
      },
    ],
  },
  {
    members: [adviser, withdrawing],
    script: [
      {
        at: [6, 11, 8],
        lines: [
          by(withdrawing)("林经理，开户要带什么材料？"),
          lin("带上身份证和银行卡就行，到现场登记，不用发在聊天里"),
          { ...by(withdrawing)("证件号码发您了，您先登记"), isWithdrawn: true },
        ],
      },
    ],
  },
  {
    members: [adviser, speaking],
    script: [
      {
        at: [7, 19, 30],
        lines: [by(speaking)("小林，我打字慢，说几句行吗"), lin("行，您直接发语音，我听着"), { ...by(speaking)(""), type: "Audio" }],
      },
    ],
  },
  {
    members: [adviser, independent],
    script: [
      {
        at: [10, 13, 15],
        lines: [by(independent)("林老师，我有位客户想了解家族信托，能请您一起见见吗？"), lin("可以，您定好时间告诉我")],
      },
    ],
  },
  { members: [adviser, serviceAccount], script: [{ at: [20, 9, 0], lines: [notice("消息服务已开通")] }] },
];

/** The colleague has three unread messages in these chats. Nobody else has any. */
export const chatTexts: SeededChat[] = [...singleChats, ...groups];
