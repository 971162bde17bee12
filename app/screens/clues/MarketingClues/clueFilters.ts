/** The filters in the left drawer, with their parameters for the server. */
export const clueFilters = [
  { title: "全部营销线索", query: {} },
  { title: "已转化线索", query: { investorStatus: "INITIALIZED", register: true } },
  { title: "未转化线索", query: { investorStatus: "INITIALIZED", register: false } },
  { title: "失效线索", query: { investorStatus: "ARCHIVED" } },
] as const;

export type ClueFilter = (typeof clueFilters)[number];
