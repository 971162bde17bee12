import type { BankCardForm } from "@/net/records/BankCard";

const MIN_DIGITS = 10;

/** Accepts all number ranges, because carriers add new ones. The server checks whether a range exists. */
const isMobile = (text: string) => /^1[1-9]\d{9}$/.test(text);

export const validateCardNumber = (cardNum: string): string | undefined =>
  cardNum.length < MIN_DIGITS ? "银行卡格式不对，请输入10到30位数字" : undefined;

/** Returns the reason why the card can't be saved, or undefined if it can be saved. */
export function validateBankCard({ cardNum, reservedMobile }: Pick<BankCardForm, "cardNum" | "reservedMobile">): string | undefined {
  return validateCardNumber(cardNum) ?? (reservedMobile && !isMobile(reservedMobile) ? "请输入正确的手机号码" : undefined);
}
