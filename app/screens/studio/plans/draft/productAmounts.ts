import { byCode } from "@/common/enumType/byCode";
import { parseAmount, type Amount } from "@/common/parseAmount";
import { pointsOf, yuanOf } from "./basisPoints";
import type { DraftCategory, DraftProduct } from "./PlanDraft";

/** The units whose amounts add up, in yuan. Any other is a foreign currency. */
const yuanIn = byCode({ 元: 1, 万元: 10_000 });

const isForeign = ({ currencyUnit = "" }: DraftProduct): boolean => yuanIn[currencyUnit] === undefined;

const amountOf = ({ amount, minAmount }: DraftProduct): number => parseAmount(amount ?? minAmount);

/** Whole units count. */
export const isBelowMinimum = (product: DraftProduct): boolean =>
  Math.floor(amountOf(product)) < Math.floor(parseAmount(product.minAmount));

type Share = Pick<DraftCategory, "ratio" | "assetsProduct">;

/** What the products leave of their category's share, in yuan; below 0 when they take more. Nothing when currencies mix. */
export function leftYuan({ ratio, assetsProduct }: Share, totalAmount: Amount): number | undefined {
  return assetsProduct.some(isForeign) ? undefined : yuanOf(totalAmount, pointsOf(ratio)) - sumOf(assetsProduct);
}

const sumOf = (products: readonly DraftProduct[]): number =>
  products.reduce((sum, product) => sum + Math.round(amountOf(product) * (yuanIn[product.currencyUnit ?? ""] ?? 0)), 0);

/** What shows as 0.00万元 is used up: nobody can type 万元 more finely. */
const isUsedUp = (yuan: number): boolean => Math.round(yuan / 100) === 0;

/** Whether the products may be saved with these amounts. A category may also do without products. */
export function areAmountsRight(share: Share, totalAmount: Amount): boolean {
  const { assetsProduct } = share;
  if (assetsProduct.length === 0) return true;
  if (assetsProduct.some(isBelowMinimum)) return false;
  const left = leftYuan(share, totalAmount);
  return left === undefined ? assetsProduct.filter(isForeign).every((product) => amountOf(product) > 0) : isUsedUp(left);
}

/**
 * Whether a template's amounts suit the plan's total. Those in foreign currencies can't tell: where there are no others,
 * it is as `ifForeign` says. What the adviser has confirmed suits.
 */
export function suitsPlan({ isUnchecked, ratio, assetsProduct }: DraftCategory, totalAmount: Amount, ifForeign: boolean): boolean {
  if (!isUnchecked || assetsProduct.length === 0) return true;
  if (assetsProduct.every(isForeign)) return ifForeign;
  return isUsedUp(yuanOf(totalAmount, pointsOf(ratio)) - sumOf(assetsProduct));
}
