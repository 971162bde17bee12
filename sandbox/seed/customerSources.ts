export interface CustomerSource {
  id: number;
  name: string;
  /** The position in the list. */
  seq: number;
}

const names = [
  [6, "自有资源"],
  [2, "老客户推荐"],
  [1, "员工推荐"],
  [3, "市场活动"],
  [7, "老客户续投"],
  [4, "电话销售"],
  [10, "合作机构引荐"],
  [8, "后台录入"],
  [99, "其他"],
] as const;

export const seedCustomerSources = (): CustomerSource[] => names.map(([id, name], index) => ({ id, name, seq: index + 1 }));
