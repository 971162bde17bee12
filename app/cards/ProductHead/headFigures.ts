import { enumType, formatCurrency } from "@/common";
import type { NamedValue, Product } from "@/net/records/Product";

const { INSURE } = enumType.productType;

const FIGURES = 3;

interface HeadFigures {
  headline: NamedValue;
  /** Shown side by side below the headline. */
  figures: NamedValue[];
}

/** Returns the fields that the enterprise has configured, or default ones. The first field is the headline. */
export function headFigures({ property, headerFields, minAmount }: Product): HeadFigures {
  const [first, ...others] = headerFields ?? [];
  const isInsurance = property === INSURE;
  const standard = isInsurance && minAmount !== undefined ? `¥${formatCurrency(minAmount)}` : "-";
  return {
    // Only a missing value is replaced. A configured one may be empty on purpose.
    headline: { name: first?.name || (isInsurance ? "参考保费" : "起投资金"), value: first?.value ?? standard },
    figures: others.length > 0 ? others.slice(0, FIGURES) : isInsurance ? unknownInsurance : unknownFigures,
  };
}

const unknownFigures = [
  { name: "-", value: "-" },
  { name: "-", value: "-" },
];

const unknownInsurance = [
  { name: "保险期限", value: "-" },
  { name: "保险公司", value: "-" },
];
