/*
 * Checks the whole path from a layout and raw content to the drawn text, including the parsing of
 * the layout.
 */
import { render, screen as dom } from "@testing-library/react";
import { expect, it } from "vitest";
import { ProductNew } from "./ProductNew";

/**
 * `stress_two` is left out, so each expected text has "--" for its absent name and value.
 */
const fields = { title: "name", stress_one: "establish", assist_one: "term", assist_three: "risk" };
const layout = Object.entries(fields).map(([fieldCode, fieldKey]) => ({ fieldCode, fieldKey, fieldName: `[${fieldKey}]`, objNo: "O1" }));

// In the second case, the empty `termStr` takes precedence over `term`, so 12 gives no chip. In
// the third, 0 counts as no value: the figure shows "-" and `risk` gives no chip.
it.each<[content: Record<string, unknown>, text: string]>([
  [{ establish: 5000, status: 1, statusStr: "募集中", term: 12, termStr: "12个月", risk: "R2" }, "稳盈募集中[establish]5000元--12个月R2"],
  [{ establish: 150000, termStr: "", term: 12 }, "稳盈-[establish]15万元--"],
  [{ establish: 0, risk: 0 }, "稳盈-[establish]---"],
])("shows the values of %j", (content, text) => {
  const product = { no: "1", objContent: { name: "稳盈", ...content } };
  expect(render(<ProductNew product={product} invStyleRes={layout} onPress={() => {}} />).container.textContent).toBe(text);
});

// The layout is empty, yet the status appears, as it doesn't depend on a layout field.
it("keeps the text of an unknown status readable", () => {
  render(<ProductNew product={{ no: "1", objContent: { status: 9, statusStr: "已延期" } }} invStyleRes={[]} onPress={() => {}} />);
  expect(dom.getByText("已延期").style.background).toBe("#CCCCCC");
});
