import { expect, it } from "vitest";
import { byCode } from "./byCode";

it("answers to its own codes alone", () => {
  const names = byCode({ CARD: "名片" });
  expect([names.CARD, names["1"], names["constructor"], names["__proto__"]]).toEqual(["名片", undefined, undefined, undefined]);
});
