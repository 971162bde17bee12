import { partsOfTopics } from "./educationTexts";
import { example } from "./examples";

/** A document of a course, with one page. */
export interface Handout {
  title: string;
  lines: readonly string[];
}

const blank = "　＿＿＿＿＿＿＿＿＿ 万元";

/** The documents by their path. */
export const handouts: Readonly<Record<string, Handout>> = {
  "/media/handout/asset-table.pdf": {
    title: "家庭资产表",
    lines: [
      `填写日期：　＿＿＿＿ 年 ＿＿ 月 ＿＿ 日`,
      `活期与货币基金：${blank}`,
      `定期存款与存单：${blank}`,
      `理财、信托与基金：${blank}`,
      `保单的现金价值：${blank}`,
      `自住的房子：${blank}`,
      `其他房产与股权：${blank}`,
      `房贷与其他欠款：${blank}`,
      `未来三年确定要花的钱：${blank}`,
      "每年同一天填一次，和上一年的放在一起看。",
    ],
  },
  "/media/handout/ten-talks.pdf": {
    title: "家庭资产配置十讲：提纲",
    lines: [
      ...partsOfTopics[example.educationTopic.title]!.map(([, title, summary]) => `${title}。${summary}`),
      "内容仅供学习，不构成投资建议。",
    ],
  },
  "/media/handout/fund-contract.pdf": {
    title: "私募基金合同要点",
    lines: [
      "1. 当事人：管理人是谁，资产由哪家机构托管。",
      "2. 投资范围：能买什么，单一资产最多占多少。",
      "3. 封闭期与开放日：什么时候能赎回，要提前几天申请。",
      "4. 费用：管理费、托管费和业绩报酬各怎么算。",
      "5. 预警线与止损线：净值跌到哪里，会发生什么。",
      "6. 信息披露：多久收到一次报告，在哪里查看。",
      "7. 风险揭示：逐条读给客户听，由客户本人签字。",
      "仅供内部学习，以客户签署的合同为准。",
    ],
  },
  "/media/handout/investor-evidence.pdf": {
    title: "合格投资者认定材料清单",
    lines: [
      "以下两项，个人客户满足一项即可：",
      "一、金融资产不低于 300 万元。可以提供银行存款证明、证券账户资产证明、基金或信托的持有证明、保单现金价值证明。",
      "二、最近三年的年均收入不低于 50 万元。可以提供单位盖章的收入证明、个人所得税纳税记录、银行工资流水。",
      "所有客户还需要：身份证件、风险测评结果、本人签署的合格投资者承诺书。",
      "承诺书样式：“本人承诺以自有资金投资，不为他人代持，所提供的材料真实、完整。”",
      "材料由客户本人提供，在工作台上传，不通过聊天工具发送。",
    ],
  },
};
