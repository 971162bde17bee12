/*
 * Manages the bank cards of customers and reads their bank sign records. Adding and deleting a
 * card concern the list and the customer's record, whereas an update concerns the list and
 * `selectById`, which reads a single card.
 */
import { returnsList, type NoParams, type Paging, saves, v2 } from "../call";
import type { BankCard, BankCardForm } from "../records/BankCard";
import type { Id } from "../records/Id";

/**
 * The types permit one explicit order only, by creation time with the newest first.
 */
interface BankCardQuery extends Paging {
  customerId: Id;
  orderBy?: "create_time";
  direction?: "DESC";
}

/**
 * `investAmount` can be a number or text, so convert it before adding: "100" + 50 gives "10050".
 */
export interface BankSignRecord {
  customerId: number;
  customerName?: string;
  /** In yuan. */
  investAmount?: number | string;
}

export const bankCards = {
  getAdvisorBankCardList: returnsList(v2<BankCardQuery, BankCard[]>("webApi", "webapi.advisor.bankcardlist")),
  addBankCard: saves(v2<BankCardForm>("webApi", "webapi.advisor.addbankcard"), "getAdvisorBankCardList", "getCustomerInfo"),
  updateBankCard: saves(v2<BankCardForm & { id: Id }>("webApi", "webapi.advisor.updatebankcard"), "getAdvisorBankCardList", "selectById"),
  deleteBankCard: saves(v2<{ id: Id }>("webApi", "webapi.advisor.deletebankcard"), "getAdvisorBankCardList", "getCustomerInfo"),
  /** Returns the bank's name. */
  queryBankName: v2<{ cardNum: string }, string>("webApi", "webapi.bankcard.querybankname"),
  selectById: v2<{ id: Id }, BankCard>("webApi", "webapi.bankcard.selectbyid"),
  getBankSignRecord: returnsList(v2<NoParams, BankSignRecord[]>("customer", "csc.advisor.banksignrecord")),
};
