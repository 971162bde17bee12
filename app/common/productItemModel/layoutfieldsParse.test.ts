import { expect, it } from "vitest";
import { layoutfieldsParse } from "./layoutfieldsParse";

const field = (fieldCode: string, fieldKey: string) => ({ fieldCode, fieldKey, fieldName: `[${fieldKey}]` });

it("fills the slots that the layout names", () => {
  const fields = [
    field("title", "name"),
    field("stress_one", "establish"),
    field("stress_two", "term"),
    field("assist_one", "risk"),
    field("assist_two", "missing"),
    field("assist_two", "publishScale"),
    // These aren't slots, although the result has properties with these names.
    field("statusStr", "name"),
    field("toString", "name"),
  ];
  const data = { status: "2", statusStr: "募集结束", name: "启航", establish: 12345, term: 12, termStr: null, risk: 0, publishScale: 5000 };
  expect(layoutfieldsParse(fields, data)).toEqual({
    status: 2,
    statusStr: "募集结束",
    title: { name: "[name]", value: "启航" },
    stress_one: { name: "[establish]", value: "1.2345万元" },
    stress_two: { name: "[term]", value: "" },
    assist_one: { name: "[risk]", value: "" },
    assist_two: { name: "[publishScale]", value: "5000元" },
  });
  expect(layoutfieldsParse([], {})).toEqual({ status: 0, statusStr: "" });
});
