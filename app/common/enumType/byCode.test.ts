import { expect, it } from "vitest";
import { byCode } from "./byCode";

it("returns values only for its own codes", () => {
  const names = byCode({ CARD: "名片" });
  expect([names.CARD, names["1"], names["constructor"], names["__proto__"]]).toEqual(["名片", undefined, undefined, undefined]);
});
