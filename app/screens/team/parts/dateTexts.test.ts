import { expect, it } from "vitest";
import { monthText, settleText } from "./dateTexts";

it.each([
  ["2026-12-03 10:00:00", "2026年12月", "2026年12月03日"],
  [new Date(2019, 4, 1).getTime(), "2019年05月", "2019年05月01日"],
  ["未结算", "", "未结算"],
  [undefined, "", ""],
])("formats %s as a month and as a payment date", (date, month, settled) => {
  expect([monthText(date), settleText(date)]).toEqual([month, settled]);
});
