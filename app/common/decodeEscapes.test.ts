/*
 * Checks both sides of the decoder: real escapes are decoded exactly once, and percentages that
 * look like escapes survive. Plain, tagged and wholly escaped texts take different paths through
 * it, so the percentages are tried in each form.
 */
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
  ["<p>caf%E9</p>%3Ch2%3E%E6%94%B6%E7%9B%8A%3C/h2%3E", "<p>café</p><h2>收益</h2>"],
  ["%3Ch2%20id=1%3E底仓80%25AAA级%3C/h2%3E", "<h2 id=1>底仓80%AAA级</h2>"],
  ["/a%20b/%6Fss1%6F", "/a b/oss1o"],
])("decodes %s once", (text, decoded) => {
  expect(decodeEscapes(text)).toBe(decoded);
});

it.each([
  "底仓80%AAA级信用债",
  "10%BB+级、5%CCC级，20%5A级景区，30%3A级企业，2%4A级",
  "转债仓位20%30%40%，费率0.5%80万起",
  "现金5%A股30%B股10%ETF15%FOF40%",
  "年化3.5%ABS产品，较上年+12%CD",
])("leaves the percentages in %s", (text) => {
  for (const article of [text, `<p>${text}</p>`, `<p>%u4f60</p>${text}`]) {
    expect(decodeEscapes(article)).toBe(article.replace("%u4f60", "你"));
  }
  // Puts a closing tag between number and sign, "<b>80</b>%AAA级", which must still count as a
  // percentage.
  const bold = text.replace(/[\d.]+(?=%)/g, "<b>$&</b>");
  expect(decodeEscapes(bold)).toBe(bold);
  for (const encode of [escape, encodeURIComponent]) expect(decodeEscapes(encode(bold))).toBe(bold);
});

// A tag match stops at the next "<", so each of the 200,000 failed attempts ends at once instead
// of scanning the rest.
it("isn't slowed down by tags that have no end", () => {
  const text = decodeEscapes(`<p>%20${"<".repeat(200_000)}5%20%`);
  expect(text.replaceAll("<", "")).toBe("p> 5%20%");
});
