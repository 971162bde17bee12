import type { Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";

export interface BankCard {
  id: number;
  customerId: number;
  accountName: string;
  cardNum: string;
  bankName: string;
  idCard: string;
  reservedMobile?: string;
  memo?: string;
  /** 2 after the bank has confirmed the card. */
  status: number;
  /** 1 for a card from a contract, which only the back office changes. */
  source: number;
  createTime: number;
}

export function seedBankCards(customers: Customer[], calendar: Calendar): BankCard[] {
  const { id, name, documentNo } = customers.find((customer) => customer.id === example.customer.id)!;
  const owner = { customerId: id, accountName: name, idCard: documentNo! };
  const cards = [
    { cardNum: "6200000000000010013", bankName: "天维银行", reservedMobile: "13800201001", status: 2, source: 2 },
    { cardNum: "6211110000000010021", bankName: "海岸银行", status: 1, source: 1 },
    { cardNum: "6222220000000010039", bankName: "松江商业银行", reservedMobile: "13800201001", memo: "工资卡", status: 1, source: 2 },
  ];
  return cards.map((card, index) => ({
    id: firstId.bankCard + index,
    ...owner,
    ...card,
    createTime: calendar.daysAgoOnWorkday(90 - 30 * index, 10, 8 + 19 * index),
  }));
}
