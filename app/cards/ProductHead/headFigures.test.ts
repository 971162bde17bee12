/*
 * Checks which headline and figures a product gets, each flattened to "name value" so that a case
 * fits on one line. The cases cover defaults, empty and missing values, and the limit on figures.
 */
import { expect, it } from "vitest";
import { headFigures } from "./headFigures";

const P2P = 1;
/**
 * Must equal the code in `enumType.productType`, or the insurance cases would get the investment
 * defaults.
 */
const INSURE = 9;
/**
 * The cast lets a case pass `undefined`, which the type of a field's value doesn't allow.
 */
const fields = (...values: (string | undefined)[]) => values.map((value, index) => ({ name: `字段${index}`, value: value as string }));

// An empty value stays, hence the trailing space in "字段0 ", while `undefined` becomes "-". Of six
// fields, a is the headline, b to d are figures, and e and f are dropped.
it.each<[what: string, product: Partial<Parameters<typeof headFigures>[0]>, headline: string, figures: string]>([
  ["an investment without fields", { property: P2P }, "起投资金 -", "- -, - -"],
  ["an insurance without fields", { property: INSURE, minAmount: 12000 }, "参考保费 ¥12,000.00", "保险期限 -, 保险公司 -"],
  ["an insurance without anything", { property: INSURE }, "参考保费 -", "保险期限 -, 保险公司 -"],
  ["a headline that is empty on purpose", { property: INSURE, headerFields: fields("") }, "字段0 ", "保险期限 -, 保险公司 -"],
  ["a headline without a value", { headerFields: fields(undefined, "a") }, "字段0 -", "字段1 a"],
  ["more fields than fit", { headerFields: fields("a", "b", "c", "d", "e", "f") }, "字段0 a", "字段1 b, 字段2 c, 字段3 d"],
])("returns the figures of %s", (_what, product, headline, figures) => {
  const found = headFigures({ id: 1, name: "稳盈", ...product });
  const text = ({ name, value }: { name: string; value: string }) => `${name} ${value}`;
  expect([text(found.headline), found.figures.map(text).join(", ")]).toEqual([headline, figures]);
});
