export interface Department {
  code: string;
  name: string;
  parent?: string;
}

/** Three levels. "上海一部" is large, and the branch in Nanjing has no members yet. */
export function seedDepartments(): Department[] {
  return [
    { code: "D1", name: "华东财富管理中心" },
    { code: "D11", name: "上海分公司", parent: "D1" },
    { code: "D111", name: "上海一部", parent: "D11" },
    { code: "D112", name: "上海二部", parent: "D11" },
    { code: "D12", name: "杭州分公司", parent: "D1" },
    { code: "D121", name: "杭州高净值客户服务与家族信托一部", parent: "D12" },
    { code: "D13", name: "南京分公司（筹）", parent: "D1" },
  ];
}
