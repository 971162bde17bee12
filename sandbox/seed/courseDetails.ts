/** The optional parts of a course. A course with sections has no recording of its own. */
export interface CourseDetails {
  /** The names of the lessons by the name of their section. */
  sections?: Record<string, readonly string[]>;
  /** The titles of the courses in a topic. */
  members?: readonly string[];
  /** Whether the topic lists its courses by their own ids. In other topics, each entry has an id of its own. */
  hasPlainMembers?: boolean;
  /** The names of documents, with the products whose brochures they contain. */
  documents?: Record<string, string>;
  hasNoText?: boolean;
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
  读懂一份信托计划: { documents: { "信托计划说明书（示例）.pdf": "kp20001" } },
  重疾险条款逐条看: { maySave: false },
  三十天成长营: {
    members: ["新人必修课", "第一次约见客户，准备到什么程度才算够（附出门前的检查清单和三种开场白示范）", "合规展业十问", "双录全流程示范"],
    hasNoText: true,
  },
  私募基金入门六讲: {
    members: [
      "量化策略的钱从哪里来",
      "净值回撤的那几天，该对客户说什么",
      "CTA 与股票为什么走势相反",
      "读懂一份信托计划",
      "老顾问的一天",
      "家族信托从零到一",
    ],
    documents: { "私募基金合同要点.pdf": "kp20002", "合格投资者认定材料清单（含收入证明、金融资产证明与承诺书的样式）.pdf": "kp20003" },
  },
  家族信托从零到一: {
    members: ["读懂一份信托计划", "保险金信托的两种架构", "遗嘱、赠与和信托：三条路的时间与税费"],
    hasPlainMembers: true,
  },
};
