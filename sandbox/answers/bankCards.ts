import type { bankCards as calls } from "@/net/calls/bankCards";
import type { BankCardForm } from "@/net/records/BankCard";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { BankCard } from "../seed/bankCards";
import { nextId } from "../seed/nextId";
import { bankCardsOf, customersOf } from "../selectors/customers";
import { answersFor, type Sent } from "./answersFor";
import { ownCustomer } from "./customers/ownCustomer";

const CERTIFIED = 2;
const FROM_CONTRACT = 1;
const ADDED = { status: 1, source: 2 };

export const bankCards = answersFor<typeof calls>({
  /** Newest first. */
  getAdvisorBankCardList({ customerId }, request) {
    const customer = ownCustomer(request.state, request.adviser.id, customerId);
    return request.rowsPage(bankCardsOf(request.state, customer).toSorted((a, b) => b.createTime - a.createTime));
  },

  selectById: ({ id }, request) => cardBy(id, request),
  queryBankName: ({ cardNum = "" }) => bankOf(cardNum) ?? refuse("未能识别该银行卡"),

  addBankCard(form, { state, adviser }) {
    const { id: customerId } = ownCustomer(state, adviser.id, form.refObj);
    const id = nextId(state, "bankCards");
    state.bankCards.push({ id, customerId, ...fieldsOf(form), ...ADDED, createTime: Date.now() });
  },

  updateBankCard(form, request) {
    Object.assign(editableCard(form.id, request), fieldsOf(form));
  },

  deleteBankCard({ id }, request) {
    const { bankCards: cards } = request.state;
    cards.splice(cards.indexOf(editableCard(id, request)), 1);
  },

  getBankSignRecord: (_sent, { state, adviser }) =>
    customersOf(state, adviser.id).flatMap(({ id, name }) =>
      state.bankDeposits
        .filter(({ customerId }) => customerId === id)
        .map(({ amount }) => ({ customerId: id, customerName: name, investAmount: amount })),
    ),
});

function cardBy(id: unknown, { state, adviser }: RequestContext): BankCard {
  const card = state.bankCards.find((known) => known.id === Number(id)) ?? refuse("银行卡不存在或已删除");
  ownCustomer(state, adviser.id, card.customerId);
  return card;
}

function editableCard(id: unknown, request: RequestContext): BankCard {
  const card = cardBy(id, request);
  return card.status === CERTIFIED || card.source === FROM_CONTRACT ? refuse("该银行卡不能修改或删除") : card;
}

function fieldsOf({ cardNum = "", accountName, idCard, reservedMobile, memo }: Sent<BankCardForm>) {
  if (!/^\d{10,30}$/.test(cardNum)) refuse("银行卡号应为10到30位数字");
  if (!accountName || !idCard) refuse("请填写开户名和身份证号");
  return { cardNum, accountName, idCard, reservedMobile, memo, bankName: bankOf(cardNum) ?? "" };
}

const banks = ["天维银行", "海岸银行", "松江商业银行", "长湖银行"];

/** Recognizes only numbers that begin with 62. The third digit determines the bank. */
const bankOf = (cardNum: string) => (cardNum.startsWith("62") ? banks[Number(cardNum[2] ?? 0) % banks.length] : undefined);
