/*
 * Checks the column count and the order of the cells for each template, including one that doesn't
 * exist.
 */
import { expect, it } from "vitest";
import { arrangeApps } from "./arrangeApps";

/**
 * Links start at 0 and titles at 1; none of these links is the one for all apps.
 */
const entries = (count: number) => Array.from({ length: count }, (_, index) => ({ title: `${index + 1}`, action: `action://${index}` }));
const all = { title: "全部", action: "action://applications/tab" };

// template4 has 5 × 2 cells, so 9 of the 12 apps stay before 全部. The name "constructor" is
// inherited by every object literal and must still get the default layout.
it.each([
  ["template1", [entries(1)[0]!, all, ...entries(3).slice(1)], 4, "1 2 3 全部"],
  ["template2", [...entries(2), all, all], 5, "1 2 全部"],
  ["template3", entries(6), 4, "1 2 3 4 5 6 全部应用"],
  ["template4", [...entries(12), all], 5, "1 2 3 4 5 6 7 8 9 全部"],
  ["constructor", [], 5, "全部应用"],
])("%s ends with the entry for all apps, which is there only once", (template, enabled, columns, titles) => {
  const arranged = arrangeApps(template, enabled);
  expect([arranged.columns, arranged.cells.map(({ title }) => title).join(" ")]).toEqual([columns, titles]);
});
