import { expect, it } from "vitest";
import { formEncoding } from "./formEncoding";

it.each([
  ["characters with a meaning in a query", { "a&b": "1+1=2 & 50%" }, "a%26b=1%2B1%3D2%20%26%2050%25"],
  ["Chinese, and the characters that encodeURIComponent leaves", { name: "张!'()*~" }, "name=%E5%BC%A0%21%27%28%29%2A~"],
  ["absent, null and empty values", { a: undefined, b: null, c: "", d: 0, e: false }, "b=&c=&d=0&e=false"],
  ["an inner record", { respondent: { realm: "A", ids: [1, 2] } }, "respondent%5Brealm%5D=A&respondent%5Bids%5D=1&respondent%5Bids%5D=2"],
])("writes %s", (_what, record, text) => {
  expect(formEncoding(record)).toBe(text);
});

it("writes lists by index if that is requested", () => {
  expect(formEncoding({ ids: ["a", "b"], one: 1 }, "indexed")).toBe("ids%5B0%5D=a&ids%5B1%5D=b&one=1");
});
