import { expect, it } from "vitest";
import { decodeEscapes } from "./decodeEscapes";

it.each([
  ["%3Cp%3E%u4f60好%3C/p%3E", "<p>你好</p>"],
  ["/pictures/%E4%BD%A0%E5%A5%BD.svg", "/pictures/你好.svg"],
  ["增长 20%，约 5% 以上", "增长 20%，约 5% 以上"],
  ["<p>存款40%30%20%10%，3%80万起</p>", "<p>存款40%30%20%10%，3%80万起</p>"],
  ["<h2>%u4f60%20%20%E5%90%8D</h2>%3Ch2%3E", "<h2>你  名</h2><h2>"],
  ["%3Ch2%20id", "<h2 id"],
  ['<a href="/?to=%2Fa%3Fb%26c%22">%26</a>', '<a href="/?to=%2Fa%3Fb%26c%22">&</a>'],
  ["%E9t%E9", "été"],
  ["%253Cp%253E", "%3Cp%3E"],
])("decodes %s once", (text, decoded) => {
  expect(decodeEscapes(text)).toBe(decoded);
});

it("isn't held up by tags that have no end", () => {
  const text = decodeEscapes(`<p>%20${"<".repeat(200_000)}5%20%`);
  expect(text.replaceAll("<", "")).toBe("p> 5%20%");
});
