import { example } from "./examples";

/** The optional parts of a course. A course with sections has no recording of its own. */
export interface CourseDetails {
  /** The names of the lessons by the name of their section. */
  sections?: Record<string, readonly string[]>;
  /** The titles of the courses in a topic. */
  members?: readonly string[];
  /** Whether the topic lists its courses by their own ids. In other topics, each entry has an id of its own. */
  hasPlainMembers?: boolean;
  /** The paths of documents by their name. */
  documents?: Record<string, string>;
  maySave?: boolean;
}

/** The details by the course's title. All other courses play one file or are articles, and may be saved. */
export const courseDetails: Readonly<Record<string, CourseDetails>> = {
  新人必修课: {
    sections: {
      "第一章 认识公司": ["公司从哪里来", "谁能帮你：十二个部门和它们的窗口"],
      "第二章 开始工作": ["打开工作台的第一天", "第一位客户怎么录入，资料不全时先填哪几项", "下班前的五分钟"],
    },
  },
  老顾问的一天: { sections: { 上午: ["七点半的早报", "十点的约见"], 下午: ["把线索变成电话"] } },
  读懂一份信托计划: { documents: { "信托计划说明书（示例）.pdf": `/media/product/${example.investmentProduct.outId}.pdf` } },
  重疾险条款逐条看: { maySave: false },
  三十天成长营: {
    members: [
      "新人必修课",
      "合规展业十问",
      "老顾问的一天",
      "智能名片怎么发，客户才会点开",
      "第一次约见客户，准备到什么程度才算够（附出门前的检查清单和三种开场白示范）",
      "转介绍来的客户第一次见面：第一句怎么说",
      "双录全流程示范",
      "客户信息保护守则",
    ],
  },
  私募基金入门六讲: {
    members: [
      "谁能买私募基金：合格投资者怎么认定",
      "量化策略的钱从哪里来",
      "CTA 与股票为什么走势相反",
      "私募基金合同精读",
      "投后报告里最要紧的三页",
      "净值回撤的那几天，该对客户说什么",
    ],
    documents: {
      "私募基金合同要点.pdf": "/media/handout/fund-contract.pdf",
      "合格投资者认定材料清单（含收入证明、金融资产证明与承诺书的样式）.pdf": "/media/handout/investor-evidence.pdf",
    },
  },
  私募基金合同精读: { members: ["管理费和业绩报酬怎么算", "封闭期、开放日和赎回", "预警线和止损线"] },
  家族信托从零到一: {
    members: ["设立家族信托的五个步骤", "保险金信托的两种架构", "遗嘱、赠与和信托：三条路的时间与税费"],
    hasPlainMembers: true,
  },
};
