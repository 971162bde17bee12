import { expect, it } from "vitest";
import { decodeEscapes } from "./decodeEscapes";

it.each([
  ["%3Cp%3E%u4f60好%3C/p%3E", "<p>你好</p>"],
  ["/pictures/%E4%BD%A0%E5%A5%BD.svg", "/pictures/你好.svg"],
  ["增长 20%，约 5% 以上", "增长 20%，约 5% 以上"],
  ["%E9t%E9", "été"],
  ["%253Cp%253E", "%3Cp%3E"],
])("decodes %s once", (text, decoded) => {
  expect(decodeEscapes(text)).toBe(decoded);
});
