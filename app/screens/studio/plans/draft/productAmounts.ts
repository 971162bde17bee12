import { byCode } from "@/common/enumType/byCode";
import { parseAmount, type Amount } from "@/common/parseAmount";
import { pointsOf, yuanOf } from "./basisPoints";
import type { DraftCategory, DraftProduct } from "./PlanDraft";

/** The value of each Chinese unit in yuan. All other units are foreign currencies. */
const yuanPerUnit = byCode({ 元: 1, 万元: 10_000 });

const isForeign = ({ currencyUnit = "" }: DraftProduct): boolean => yuanPerUnit[currencyUnit] === undefined;

const amountOf = ({ amount, minAmount }: DraftProduct): number => parseAmount(amount ?? minAmount);

/** Ignores decimals: 10.2 isn't below a minimum of 10.5. */
export const isBelowMinimum = (product: DraftProduct): boolean =>
  Math.floor(amountOf(product)) < Math.floor(parseAmount(product.minAmount));

type Share = Pick<DraftCategory, "ratio" | "assetsProduct">;

/**
 * Returns how much of the category's share is left for products, in yuan. It is negative if the products take more than
 * the share, and undefined if one of them is in a foreign currency.
 */
export function remainingYuan({ ratio, assetsProduct }: Share, totalAmount: Amount): number | undefined {
  return assetsProduct.some(isForeign) ? undefined : yuanOf(totalAmount, pointsOf(ratio)) - sumOf(assetsProduct);
}

const sumOf = (products: readonly DraftProduct[]): number =>
  products.reduce((sum, product) => sum + Math.round(amountOf(product) * (yuanPerUnit[product.currencyUnit ?? ""] ?? 0)), 0);

/** A remainder that is shown as 0.00万元 counts as 0, because amounts in 万元 can have only two decimals. */
const isUsedUp = (yuan: number): boolean => Math.round(yuan / 100) === 0;

/** Returns whether the category can be saved with its products' amounts. A category without products can always be saved. */
export function areAmountsRight(share: Share, totalAmount: Amount): boolean {
  const { assetsProduct } = share;
  if (assetsProduct.length === 0) return true;
  if (assetsProduct.some(isBelowMinimum)) return false;
  const left = remainingYuan(share, totalAmount);
  return left === undefined ? assetsProduct.filter(isForeign).every((product) => amountOf(product) > 0) : isUsedUp(left);
}

/**
 * Returns whether the amounts of a template's category suit the plan's total. Always true once the adviser has edited the
 * category. Foreign currencies can't be compared with the total: if all products have one, the result is `ifForeign`.
 */
export function suitsPlan({ isUnchecked, ratio, assetsProduct }: DraftCategory, totalAmount: Amount, ifForeign: boolean): boolean {
  if (!isUnchecked || assetsProduct.length === 0) return true;
  if (assetsProduct.every(isForeign)) return ifForeign;
  return isUsedUp(yuanOf(totalAmount, pointsOf(ratio)) - sumOf(assetsProduct));
}
