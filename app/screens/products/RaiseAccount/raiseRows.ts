import type { RaiseAccount } from "@/net/records/Product";

/** Returns the rows in which classic products show an account. */
export const raiseRows = ({ accountName, bankName, accountNo, memo }: RaiseAccount) => [
  { name: "募集账户名称", value: accountName },
  { name: "开户行", value: bankName },
  { name: "银行卡号", value: accountNo },
  { name: "打款备注", value: memo },
];
