/*
 * Loads the accounts and turns each into labelled rows for `RaiseAccount`, which also gets the
 * product's name and a way to show a toast.
 */
import type { RaiseAccount as Account } from "@/net/records/Product";
import { RaiseAccount } from "../RaiseAccount/RaiseAccount";
import { loadModuleContent } from "./loadModuleContent";
import { ModuleContent } from "./ModuleContent";
import type { ModuleProps } from "./ModuleProps";
import styles from "./RaiseAccountSection.module.css";

/** The bank accounts to which customers pay for the product. */
export function RaiseAccountSection(module: ModuleProps) {
  const { productName, screen } = module;
  return (
    <ModuleContent load={() => loadModuleContent<Account>(module)} onFailure={(msg) => screen.showErrorToast(msg || "获取募集账号失败")}>
      {(accounts) => (
        <div className={styles.accounts}>
          <p>以下募集账号均可使用</p>
          {accounts.map((account, index) => (
            <RaiseAccount key={index} rows={rowsOf(account)} productName={productName} showToast={(text) => screen.showToast(text)} />
          ))}
        </div>
      )}
    </ModuleContent>
  );
}

/**
 * The order of the rows is also the order of the lines in the copied text. A missing value stays
 * in its row as undefined, so an account has five rows even if it lacks a memo.
 */
const rowsOf = ({ accountName, bankName, accountNo, relationNo, memo }: Account) => [
  { name: "募集账户名称", value: accountName },
  { name: "开户行", value: bankName },
  { name: "银行账号", value: accountNo },
  { name: "联行号", value: relationNo },
  { name: "打款备注", value: memo },
];
