import { enumType } from "@/common/enumType";
import { byCode } from "@/common/enumType/byCode";
import type { CustomerRiskLevel } from "@/common/enumType/customers";
import { asNumber } from "@/common/outsideValues";
import type { Customer } from "@/net/records/Customer";
import type { Product } from "@/net/records/Product";

const { conservative, steady, balanced, beenterprising, radical } = enumType.customerRiskLevel;
const { R1, R2, R4, R5 } = enumType.newInvestServiceRiskLevel;

/** The bit of `settings` that is set if the customer's risk level must match the product's. */
const RISK_MATCH_REQUIRED = 2;

interface Reservation {
  product: Partial<Product>;
  /** True for newer products, which have a `riskLevel`. Older ones have a `riskValue` with a bit for each accepted risk level. */
  isNewInvestService: boolean;
  /** The reply to `productReservationConfig`. */
  settings: number;
}

/** Returns a message that explains why the customer may not reserve the product, or undefined if they may. */
export function riskObjection(
  { type, status, ...customer }: Customer,
  { product, isNewInvestService, settings }: Reservation,
): string | undefined {
  const isMatchRequired = (settings & RISK_MATCH_REQUIRED) !== 0 && Number(product.riskEvaluation) === 1;
  const isExempt = Number(type) === 2 && Number(status) === 1;
  if (!isMatchRequired || isExempt) return undefined;
  // Some services send numbers as text.
  const riskValue = asNumber(customer.riskValue);
  if (!riskValue) return "该客户还未做风险测评，不能预约！请联系客户进行风险测评！";
  const [level, admitted] = [product.riskLevel, product.riskValue].map(asNumber);
  const isMatch = isNewInvestService ? checkNewRiskValue(level, riskValue) : checkOldRiskValue(admitted, riskValue);
  return isMatch ? undefined : "该客户的风险类型与产品允许的风险类型不匹配，不能预约，请与客户联系！";
}

/** Checks an older product. The value 0 accepts everyone, a missing value accepts nobody. */
const checkOldRiskValue = (admitted: number | undefined, riskValue: number) => admitted === 0 || ((admitted ?? 0) & riskValue) !== 0;

/** Checks a newer product. Without a level, it is open to all but the two most cautious types of customer. */
const checkNewRiskValue = (level: number | undefined, riskValue: number) => acceptsLevel[riskValue]?.(level) ?? false;

const acceptsLevel = byCode<Record<CustomerRiskLevel, (level?: number) => boolean>>({
  [conservative]: (level) => level === R1,
  [steady]: (level) => level === R1 || level === R2,
  [balanced]: (level) => level !== R4 && level !== R5,
  [beenterprising]: (level) => level !== R5,
  [radical]: () => true,
});
