/** A phone number that advisers call for help. */
export interface SupportDesk {
  name: string;
  phone: string;
}

export const seedSupportDesks = (): SupportDesk[] => [
  { name: "产品服务中心", phone: "400-800-1101" },
  { name: "客户服务中心", phone: "400-800-1102" },
  { name: "技术支持", phone: "021-58001103" },
];

/** Frequent questions of advisers on one subject. */
export interface QuestionType {
  name: string;
  questions: {
    text: string;
    /** HTML. */
    answer: string;
  }[];
}

export const seedQuestionTypes = (): QuestionType[] => [
  {
    name: "预约与签约",
    questions: [
      {
        text: "客户提交预约后，多久需要受理？",
        answer:
          "<p>请在<strong>一个工作日</strong>内受理。逾期未受理的预约仍然保留，但会占用产品的预约额度。</p><ol><li>打开“预约处理”</li><li>核对客户与金额</li><li>点击“受理”</li></ol>",
      },
      {
        text: "产品已经募集结束，客户此前提交的预约还能继续签约吗，需要联系谁确认额度？",
        answer: "<p>募集结束前已受理的预约可以继续签约，额度以产品服务中心的确认为准。</p>",
      },
      { text: "签约记录中的金额何时更新？", answer: "<p>合同生效后即时更新，外币产品按签约当日的汇率折算。</p>" },
    ],
  },
  {
    name: "客户管理",
    questions: [
      {
        text: "如何把线索转为客户？",
        answer: "<p>客户通过您的分享完成注册后，会自动转为您的客户，可在“营销线索”的“已转化客户”中查看。</p>",
      },
      { text: "客户更换了手机号怎么办？", answer: "<p>请客户在自己的账户中修改，您看到的号码会随之更新。</p>" },
    ],
  },
  {
    name: "账户与安全",
    questions: [
      {
        text: "忘记手势密码如何登录？",
        answer: "<p>连续输错五次会退出登录，重新登录即可进入。修改或关闭手势密码，需要输入原手势密码。</p>",
      },
    ],
  },
];
